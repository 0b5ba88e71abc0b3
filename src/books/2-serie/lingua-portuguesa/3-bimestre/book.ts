/*
 * Assembles the whole book from its thirty topics and exports it as one object. Each topic is
 * imported from its own file and wrapped in a chapter with a teaser line, and the order of the
 * chapters is the order of the story: the newsroom, the storm that opens the club, the class's own
 * publications, then revision. Options, skills and the mascot's phrases come from neighbouring
 * files and are passed on unchanged. The presentation makes promises about the contents, so it has
 * to change along with them.
 */
import { book, chapter, lookOf } from '#book/write.ts';
import t1 from './01-projetos-editoriais.ts';
import t2 from './02-enquadramento.ts';
import t3 from './03-checagem.ts';
import t4 from './04-como-o-boato-corre.ts';
import t5 from './05-noticia.ts';
import t6 from './06-reportagem.ts';
import t7 from './07-editorial-e-artigo.ts';
import t8 from './08-noticia-local.ts';
import t9 from './09-infografico.ts';
import t10 from './10-podcast-e-vlog.ts';
import t11 from './11-leitores.ts';
import t12 from './12-semana-de-22.ts';
import t13 from './13-poesia-primeira-fase.ts';
import t14 from './14-poesia-segunda-fase.ts';
import t15 from './15-romance-de-30.ts';
import t16 from './16-terceira-fase.ts';
import t17 from './17-antropofagia.ts';
import t18 from './18-roda-de-leitura.ts';
import t19 from './19-oficina.ts';
import t20 from './20-resenha.ts';
import t21 from './21-revisao.ts';
import t22 from './22-literaturas-africanas.ts';
import t23 from './23-autoria-indigena.ts';
import t24 from './24-fernando-pessoa.ts';
import t25 from './25-clube-de-leitura.ts';
import t26 from './26-antologia.ts';
import t27 from './27-jornal-mural.ts';
import t28 from './28-revisao-jornalismo.ts';
import t29 from './29-revisao-literatura.ts';
import t30 from './30-sintese.ts';
import { phrases } from './mascot.ts';
import { options } from './options.ts';
import { skills } from './skills.ts';

/**
 * A third argument to chapter names a part and appears only on the topic that opens it: 1, 11, 26
 * and 28. Topics 2 to 10 thus follow “A redação” without repeating it, and moving an opening topic
 * means moving the name as well. The second argument is a teaser, distinct from the topic's own
 * title: topic 30 is titled “A mesa continua balançando” but announced by another line. The
 * presentation states thirty topics, two notebook questions and ten quiz questions in each, and a
 * book nobody opens for ten topics, which fits the storm in topic 11. The symbols are split at
 * single spaces, which keeps emoji made of several code units whole; a doubled space would add an
 * empty symbol.
 */
export default book({
  finished: true,
  options,
  look: lookOf('portuguese', 'vine'),
  title: 'Língua Portuguesa',
  subtitle: 'Um jornal, um clube e uma mesa que balança',
  grade: '2ª série',
  bimester: '3º bimestre',
  presentation: [
    'Em Cruzeiro do Sul, numa sala que já foi depósito, alguns alunos e a zeladora da escola fazem um jornal de quatro páginas. Ele se chama **A Peneira**: o que não passa por ela não sai. O jornal, as pessoas e o depósito foram inventados para este livro. As perguntas que eles se fazem são de verdade.',
    'A mesa da redação balança. Alguém calçou o pé mais curto com um livro sem capa. Durante dez temas, ninguém o abre. Depois, chove.',
    'São trinta temas, um de cada vez. Cada um tem um texto curto, jogos, duas perguntas para o caderno e um **quiz** de dez questões, que se respondem uma vez só. Leia o texto da questão antes das opções. E, se uma frase lhe parecer boa demais, faça como Hortência: “Quem te contou?”.',
  ],
  sections: [
    chapter(t1, 'Uma saca de farinha bate à porta da redação', 'A redação'),
    chapter(t2, 'Quatro relatos verdadeiros do mesmo gol'),
    chapter(t3, 'Um peixe enorme e uma pergunta pequena'),
    chapter(t4, 'Por que a mentira chega antes e quem a leva'),
    chapter(t5, 'O que dizer quando só vão ler a primeira linha'),
    chapter(t6, 'Chegar tarde e achar a história'),
    chapter(t7, 'Quem responde por uma opinião'),
    chapter(t8, 'Da padaria à página, numa tarde'),
    chapter(t9, 'Números que cabem num olhar'),
    chapter(t10, 'O que a tesoura faz com uma voz'),
    chapter(t11, 'Uma tempestade e um livro sem capa', 'O clube'),
    chapter(t12, 'Tinta fresca, cadeiras caras e muito barulho'),
    chapter(t13, 'O poema tira o sapato apertado'),
    chapter(t14, 'Depois do barulho, a conversa séria'),
    chapter(t15, 'Uma carta de Recife resolve o mistério'),
    chapter(t16, 'Quando faltava uma palavra, eles a faziam'),
    chapter(t17, 'Modo de preparo: corte, misture, devore'),
    chapter(t18, 'Discordar com a página aberta'),
    chapter(t19, 'Um poema ruim que quase era bom'),
    chapter(t20, 'Dizer a alguém se vale a noite'),
    chapter(t21, 'A frase em que a vassoura parou'),
    chapter(t22, 'Uma carta de Maputo'),
    chapter(t23, 'De personagem a autor'),
    chapter(t24, 'Um homem que não cabia em si'),
    chapter(t25, 'Um livro para cada pessoa da sala'),
    chapter(t26, 'Trinta autores e um grampeador que desistiu', 'A turma publica'),
    chapter(t27, 'O jornal fica em pé'),
    chapter(t28, 'Dez temas numa noite de fechamento', 'Revisão'),
    chapter(t29, 'Páginas novas para olhos treinados'),
    chapter(t30, 'O que a redação e o clube tinham em comum'),
  ],
  skills,
  phrases,
  symbols: '📰 🗞️ 🔍 🎙️ 📡 ✒️ 📚 🎭 💬 📸 🖋️ 🌴 🦜 ⚡ 🎨 💡'.split(' '),
  explanations: { right: 'Correto!', wrong: 'Não.' },
});

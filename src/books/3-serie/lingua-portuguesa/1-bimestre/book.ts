/*
 * Assembles the whole book for the bimester from thirty topic modules and a few settings. Each
 * topic is a default import named after the number of its file, and the list of sections wraps it
 * in a chapter with a line of its own for the reader. The order of that list, not of the imports,
 * is the order of the chapters. Options, skills and the mascot's phrases come from neighbouring
 * modules and are passed on as they are. The assembled book is the only export, built once when
 * the module loads.
 */
import { book, chapter, lookOf } from '#book/write.ts';
import t01 from './01-condicoes-de-producao.ts';
import t02 from './02-coerencia-e-coesao.ts';
import t03 from './03-ordem-dos-termos.ts';
import t04 from './04-coordenacao-e-subordinacao.ts';
import t05 from './05-concordancia-e-regencia.ts';
import t06 from './06-debate.ts';
import t07 from './07-ideia-central.ts';
import t08 from './08-ciencia-e-pseudociencia.ts';
import t09 from './09-escrever-divulgacao.ts';
import t10 from './10-generos-da-imprensa.ts';
import t11 from './11-leitura-critica-da-midia.ts';
import t12 from './12-modernismo-primeira-fase.ts';
import t13 from './13-ler-um-poema-modernista.ts';
import t14 from './14-modernismo-segunda-fase.ts';
import t15 from './15-rosa-e-clarice.ts';
import t16 from './16-dois-romances.ts';
import t17 from './17-repertorio.ts';
import t18 from './18-reescrever.ts';
import t19 from './19-cinco-competencias.ts';
import t20 from './20-planejar.ts';
import t21 from './21-coletanea.ts';
import t22 from './22-comandos.ts';
import t23 from './23-artigo-de-opiniao.ts';
import t24 from './24-reportagem-multimidia.ts';
import t25 from './25-preparar-um-seminario.ts';
import t26 from './26-pre-modernismo.ts';
import t27 from './27-literatura-comparada.ts';
import t28 from './28-analise-literaria.ts';
import t29 from './29-revisao.ts';
import t30 from './30-o-seminario.ts';
import { phrases, phrasesIn } from './mascot.ts';
import { options } from './options.ts';
import { skills } from './skills.ts';

/**
 * A new topic needs an import, a chapter in its place, and a new count in the presentation, which
 * says thirty. Seven chapters pass a third string, at the points where the subject changes: topics
 * 1, 7, 12, 17, 23, 26 and 29. That string moves with its chapter, so when one of these changes
 * place, check where the label lands. The seminar topic repeats chapter numbers by hand and must
 * follow any new order. The symbols are one string cut at single spaces, so each symbol must
 * contain no space, and a doubled space would add an empty entry.
 */
export default book({
  finished: true,
  options,
  look: lookOf('portuguese', 'stars'),
  title: 'Língua Portuguesa',
  subtitle: 'Ler até o osso, escrever até o fim',
  grade: '3ª série',
  bimester: '1º bimestre',
  presentation: [
    'Sábado, sete da manhã. Nos fundos de uma padaria de Brasiléia, uma moça pergunta ao microfone por que o pão cai sempre com a manteiga para baixo. O forno apita. Está no ar o **Por Que Cargas d’Água?**, um programa de ciência que inventamos para este livro.',
    'São trinta tópicos. Eles começam dentro da frase, passam pelo laboratório e pela manchete, atravessam o Modernismo e chegam à redação do Enem, com textos inteiros para desmontar. No fim, o microfone é seu: há um seminário à espera.',
    'Alguns tópicos trazem um **quiz**. Cada questão se responde uma vez só, e quase todas têm um texto. É nele que está a resposta, e não na sua lembrança.',
  ],
  sections: [
    chapter(t01, 'Uma fita sem etiqueta fala mais do que queria', 'A língua por dentro'),
    chapter(t02, 'Vinte segundos a menos, e a história vira outra'),
    chapter(t03, 'Quem mordeu quem, quando a frase esconde'),
    chapter(t04, 'Onde se guarda a notícia ruim'),
    chapter(t05, 'Dona Zaíra ouve o programa de lápis na mão'),
    chapter(t06, 'Antes de discordar, convém saber de quê'),
    chapter(t07, 'Contar tudo antes que o forno apite', 'Ciência e imprensa'),
    chapter(t08, 'Onze pessoas, um café e uma manchete'),
    chapter(t09, 'A mesma descoberta em seis roupas'),
    chapter(t10, 'Uma capivara entra em campo, e a imprensa corre atrás'),
    chapter(t11, 'Dois fotógrafos na mesma rua'),
    chapter(t12, 'Um manifesto não pede licença', 'O Modernismo em três fôlegos'),
    chapter(t13, 'Cinco lentes para poucos versos'),
    chapter(t14, 'Depois da piada, a fome'),
    chapter(t15, 'O sertão e o quarto, por dentro de quem pensa'),
    chapter(t16, 'Como atravessar dois livros que assustam'),
    chapter(t17, 'Toda referência tem de carregar alguma coisa', 'A redação, por inteiro'),
    chapter(t18, 'A primeira versão e a que ficou'),
    chapter(t19, 'Cinco pessoas leem a mesma folha'),
    chapter(t20, 'Cinco linhas antes das trinta'),
    chapter(t21, 'Os textos de apoio apoiam o quê?'),
    chapter(t22, 'Responder ao que foi perguntado'),
    chapter(t23, 'Uma ideia que alguém possa cumprir na segunda-feira', 'Da página para o público'),
    chapter(t24, 'Texto, som, imagem ou gráfico: quem conta melhor?'),
    chapter(t25, 'Do assunto enorme aos dez minutos'),
    chapter(t26, 'Três escritores estragam o cartão-postal', 'Ler e comparar'),
    chapter(t27, 'Uma vela, uma visita e o que ninguém disse a tempo'),
    chapter(t28, 'O que fazer com um “é triste”'),
    chapter(t29, 'O último programa do bimestre', 'No ar'),
    chapter(t30, 'O dia, as regras e quem fala do quê'),
  ],
  skills,
  phrases,
  phrasesIn,
  symbols: '📰 🗞️ 📡 🎙️ 📻 🖊️ 📝 📖 💬 🔬 ⚖️ 🌐 📊 📜 ✍️ 🎓 🗣️ 📣 💡 🔍 " " — ... §'.split(' '),
  explanations: { right: '', wrong: '' },
});

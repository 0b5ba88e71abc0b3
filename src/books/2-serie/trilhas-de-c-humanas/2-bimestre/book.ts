/*
 * Assembles the volume from twenty topic modules and the settings beside them, and hands the whole
 * to `book`. Each topic comes in as a default import and passes through `theme`, which joins it to
 * its one-line description and, at the head of a part, to the part's name. The results stand in
 * `sections` in the order written here. Options, skills, mascot phrases and symbols are imported
 * ready-made and passed on unchanged. The section ids made here have the same form as the keys of
 * `sectionSymbols`, so a change to one side has to be made on the other too.
 */
import { book, chapter, lookOf, steps, type Section, type Topic } from '#book/write.ts';
import serve from './01-para-que-serve-o-trabalho.ts';
import aplicativo from './02-sem-patrao-a-vista.ts';
import racismo from './03-racismo-e-trabalho.ts';
import genero from './04-genero-e-trabalho.ts';
import violencia from './05-violencia-e-estado.ts';
import conta from './06-quem-fica-fora-da-conta.ts';
import igualdade from './07-igualdade-no-papel.ts';
import solidaria from './08-economia-solidaria.ts';
import projeto from './09-projeto-de-vida.ts';
import globalizacao from './10-o-mundo-num-caixote.ts';
import direitos from './11-direitos-humanos.ts';
import lazer from './12-o-direito-de-nao-trabalhar.ts';
import repartir from './13-repartir-e-justo.ts';
import indicadores from './14-indicadores-sociais.ts';
import estado from './15-estado-e-desigualdade.ts';
import decente from './16-trabalho-decente.ts';
import revisao from './17-revisao-geral.ts';
import avaliacao from './18-avaliacao-integrada.ts';
import pesquisa from './19-pesquisa-e-projeto.ts';
import sintese from './20-sintese-final.ts';
import { phrases } from './mascot.ts';
import { options } from './options.ts';
import { skills } from './skills.ts';
import { sectionSymbols, symbols } from './symbols.ts';

/** Topic `t6` is the section `tema6`; a group opens one of the volume's five parts. */
const theme = (topic: Topic, about: string, group?: string): Section => ({
  ...chapter(topic, about, group),
  id: `tema${topic.id.slice(1)}`,
});

/**
 * A part has no entry of its own: it opens at a theme with a third argument, here themes 1, 6, 10,
 * 13 and 17. If the first theme of a part moves, the name must go to its successor. Ids come from
 * the topic, not from its place in the list: `t6` loses its first character and becomes `tema6`,
 * while `t06` would become `tema06` and match no key in `sectionSymbols`. In `theme` the id stands
 * after the spread so that it wins over the one from `chapter`. The closing section has no topic,
 * so it bypasses `theme` and writes its own id.
 */
export default book({
  finished: true,
  options,
  look: lookOf('humanities', 'sun'),
  title: 'Trilhas de Ciências Humanas',
  subtitle: 'Mãos à obra: o trabalho, quem o faz e quem fica com o resto',
  grade: '2ª série',
  bimester: '2º bimestre',
  presentation: [
    'Quem costurou o sapato que você calça? Quem colheu, quem contou, quem entregou, quem ficou em casa para que os outros pudessem sair? Cada tema deste livro começa com uma pessoa no seu ofício e termina com uma pergunta sobre o país inteiro.',
    'São vinte temas. Os dezesseis primeiros trazem ideias, números e brigas antigas, quase todas ainda sem vencedor. Nos quatro últimos o serviço é seu: rever, escrever, pesquisar e deixar uma carta para quem vem depois.',
    steps(
      'Leia o **Conteúdo** sem pressa. As palavras em negrito voltam mais tarde.',
      'Nas **Atividades**, vote, vire cartas e escolha questões para o caderno. “Explique melhor” mostra como outra pessoa começaria.',
      'Responda ao **Quiz** uma vez só. Quase sempre há um texto antes da pergunta, e a resposta depende dele.',
    ),
  ],
  sections: [
    theme(
      serve,
      'Seiscentas costuras por dia e quatro modos de olhar para elas',
      'O trabalho e quem o faz',
    ),
    theme(aplicativo, 'Como discutir com um chefe que é uma tela'),
    theme(racismo, 'Três anúncios de emprego e uma palavra que some'),
    theme(genero, 'Por que a mão delicada ganha menos'),
    theme(violencia, 'O mapa que só existe na cabeça de quem pilota'),
    theme(conta, 'O formulário não tinha uma linha para aquilo', 'Direitos em construção'),
    theme(igualdade, 'O que acontece depois que a porta se abre'),
    theme(solidaria, 'Uma máquina de costura com onze donas'),
    theme(projeto, 'Uma vida contada de trás para a frente'),
    theme(globalizacao, 'Uma manga sai de Petrolina e vai conhecer o mar', 'Do caixote ao apito'),
    theme(direitos, 'A carta que atravessou a fronteira'),
    theme(lazer, 'Quem guarda a chave da quadra'),
    theme(repartir, 'Cinco pessoas, uma gorjeta e cinco contas justas', 'Repartir e medir'),
    theme(indicadores, 'O sapato médio, que não serve em ninguém'),
    theme(estado, 'A letra miúda no fim do cupom'),
    theme(decente, 'O último ascensorista aperta o botão'),
    theme(revisao, 'Um par de botas atravessa o livro', 'Agora é com você'),
    theme(avaliacao, 'Uma redação sobre o direito de parar'),
    theme(pesquisa, 'Papeizinhos, uma caixa e o trabalho que ninguém conta'),
    theme(sintese, 'Uma carta para quem vai sentar na sua cadeira'),
    {
      id: 'em-desenvolvimento',
      title: '✅ Livro Digital Completo!',
      about: 'Todos os 20 temas do 2º Bimestre de 2026 estão disponíveis. Bons estudos!',
      unlisted: true,
      reading: [
        '🎉 Livro completo! Todos os 20 temas concluídos.',
        '🎊 Parabéns! Você tem acesso a todo o conteúdo do bimestre!',
      ],
      topics: [],
    },
  ],
  skills,
  phrases,
  symbols,
  sectionSymbols,
  explanations: { right: '', wrong: '' },
});

/*
 * Assembles one study unit on subordinate clauses, agreement and verb government as a single plain
 * object, with no logic of its own beyond the helper calls that run once when the module loads.
 * Two imported topics supply the lessons, and around them sit the curiosities, the activities and
 * a ten-question quiz written in place. The activity helpers receive the unit id with tuples of
 * prompt, answer and explanation, while the quiz holds its passages, options and feedback
 * directly. The answers rest on exact wording, commas and line positions in the passages, so a
 * passage, its options and their explanations have to change together.
 */
import { source, steps, type Section } from '#book/write.ts';
import oracoes from './03-oracoes-que-explicam.ts';
import que from './04-o-que-dentro-da-frase.ts';
import { complete, statements } from './pieces.ts';

/**
 * `satisfies` checks this object against `Section` at compile time yet keeps the narrower inferred
 * type. The id `t03` is typed again in both activity calls, so renaming it means changing all
 * three. Each question has one `right` pair and four `wrong` pairs, answer first and explanation
 * second. Some mistakes are the point: “haviam duzentas pessoas” is the second string given to
 * `steps`, which makes “A segunda” the answer; correct it, or insert a line above it, and the key
 * fails. Likewise “Seguem anexo” must stay ungrammatical, and the missing comma after the first
 * “sócios” is what limits the raffle to some members.
 */
export default {
  id: 't03',
  title: 'Uma frase dentro da outra',
  about: 'Motivos, obstáculos e uma vírgula que conta sobrinhas',
  topics: [oracoes, que],

  curiosities: [
    '“Embora” já foi “em boa hora”. Quem ia embora partia com um desejo de sorte. Hoje a palavra sai sem se despedir. 👋',
    'Nos Estados Unidos, a falta de uma vírgula numa lei custou cinco milhões de dólares a uma empresa de laticínios. 🥛',
    'Para achar um “que” sobrando, leia o parágrafo em voz alta e bata na mesa a cada um. Se virar batucada, corte dois. 🥁',
    '“Porque” junto responde, e “por que” separado pergunta. Entre os dois cabe um espaço, que é o tempo de pensar. 🤔',
  ],

  activities: [
    statements(
      't03',
      [
        'O mesmo acontecimento pode ser motivo numa frase e obstáculo vencido em outra.',
        true,
        'A canoa furada de Severa fez os dois papéis, e ainda sobrou para um argumento.',
      ],
      [
        'Em “os poetas, que chegaram cedo, sentaram-se”, todos os poetas chegaram cedo.',
        true,
        'Com vírgulas, a oração explica e não separa ninguém.',
      ],
      [
        '“Seguem anexas as notas” está de acordo com a norma-padrão.',
        true,
        '“Anexas” combina com “notas”, que é feminino e plural.',
      ],
      [
        'Assim como a oração de “embora”, a de “portanto” pode ir para o começo do período.',
        false,
        'A subordinada troca de lugar à vontade. A conclusão precisa que venha antes aquilo de que ela se tira.',
      ],
      [
        'Em “convém que ela cante”, a oração “que ela cante” completa o verbo, como em “quero que ela cante”.',
        false,
        'O que convém? Que ela cante: é o sujeito. Em “quero que ela cante”, o sujeito sou eu.',
      ],
    ),
    complete(
      't03',
      [
        'Em “saiu, embora chovesse”, a chuva é um obstáculo vencido. A segunda oração é subordinada adverbial ___.',
        'concessiva',
      ],
      [
        'Passe para o passado, com o verbo “haver”: “Hoje há cem cadeiras. Ontem ___ duzentas”.',
        'havia',
        'houve',
      ],
    ),
  ],

  quiz: {
    id: 'qt03',
    label: 'Orações subordinadas',
    questions: [
      {
        text: [
          'O barco saiu às cinco. Dario, que vinha correndo com a mala e a galinha, viu a popa já longe. **Como não sabia nadar**, sentou-se na mala. A galinha, que sabia menos ainda, olhou para ele com esperança. Às seis, o barco voltou: tinha esquecido o piloto.',
          source('Caso escrito para este livro.'),
        ],
        q: 'No caso de Dario, a oração em destaque serve para',
        right: [
          'apresentar um motivo',
          'Esse “como” vale por “já que”. Ele se senta porque ir a nado estava fora de questão.',
        ],
        wrong: [
          [
            'reconhecer um obstáculo vencido',
            'Não saber nadar é um obstáculo, sim. Mas quem venceu foi ele, e Dario se sentou.',
          ],
          [
            'fazer uma comparação',
            '“Como” também compara. Aqui a comparação está na frase seguinte, e quem perde é a galinha.',
          ],
          ['tirar uma conclusão', 'A conclusão é sentar-se na mala, e ficou fora do destaque.'],
          ['impor uma condição', 'Seria “se não soubesse nadar”. O narrador não tem essa dúvida.'],
        ],
      },
      {
        text: [
          'Abel chegou tarde e ficou do lado de fora do salão, atrás do vidro. Não ouviu um verso. Viu o poeta mexer a boca, viu a plateia, viu Adélia, que tricota na primeira fila desde a noite de estreia e só interrompe o tricô por um motivo. As mãos dela estavam quietas no colo. Abel bateu palmas.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'Que frase corresponde ao que Abel pensou?',
        right: [
          'As agulhas pararam; portanto, o poema é bom.',
          'Ele parte do que vê e tira dali o que não ouviu. É uma conclusão.',
        ],
        wrong: [
          [
            'As agulhas pararam, embora o poema seja bom.',
            'O poema bom seria um obstáculo à pausa. Para Adélia, é a causa dela.',
          ],
          [
            'As agulhas param à medida que o poema melhora.',
            'Não há nada aos poucos: quando Abel olhou, as mãos já estavam quietas.',
          ],
          [
            'As agulhas pararam para que o poema seja bom.',
            'Seria uma simpatia: parar o tricô e salvar a poesia.',
          ],
          ['As agulhas pararam assim que o poema acabou.', 'O poeta ainda mexia a boca.'],
        ],
      },
      {
        q: 'Em qual frase a oração iniciada por “que” é o sujeito?',
        right: [
          'Convém que o barco espere.',
          'O que convém? Que o barco espere. Não há ninguém convindo.',
        ],
        wrong: [
          ['Peço que o barco espere.', 'O sujeito é “eu”. A oração diz o que peço.'],
          [
            'Duvido que o barco espere.',
            'Alguém duvida, e esse alguém está escondido na forma do verbo.',
          ],
          ['Exijo que o barco espere.', 'A oração completa “exijo”: é objeto, e dos bravos.'],
          [
            'Sugeri que o barco esperasse.',
            'Quem sugeriu fui eu. A oração conta qual foi a sugestão.',
          ],
        ],
      },
      {
        text: [
          '**AVISO.** A cooperativa vai sortear uma bicicleta entre os sócios que entregaram castanha em maio. O sorteio será no dia 8, na sede. Os sócios, que já receberam o convite por carta, podem trazer a família. Haverá bolo para as crianças que não chorarem. Para as outras, também.',
          source('Aviso escrito para este livro.'),
        ],
        q: 'De acordo com o aviso, quem concorre à bicicleta?',
        right: [
          'Uma parte dos sócios',
          'Sem vírgula, “que entregaram castanha em maio” recorta o grupo, e os outros ficam com o bolo.',
        ],
        wrong: [
          ['Todos os sócios', 'Seria assim se houvesse uma vírgula depois do primeiro “sócios”.'],
          ['Os sócios e a família', 'A família pode vir assistir. O bilhete não é dela.'],
          [
            'Quem recebeu o convite',
            'Essa oração vem entre vírgulas e vale para a cooperativa inteira. Convite não é bilhete.',
          ],
          ['Quem for à sede no dia 8', 'É onde se sorteia, e o aviso não exige presença.'],
        ],
      },
      {
        q: 'Em qual frase a concordância nominal desobedece à norma-padrão?',
        right: [
          'Seguem anexo as fotos da festa.',
          '“Anexo” é adjetivo e combina com “fotos”: seguem anexas.',
        ],
        wrong: [
          [
            'A porta do salão ficou meio aberta.',
            'Essa obedece: “meio” quer dizer “um pouco” e não vai para o feminino.',
          ],
          [
            'É proibida a entrada de cavalos.',
            'Essa obedece: com o artigo “a”, o adjetivo vai para o feminino.',
          ],
          [
            'Compramos bastantes cadeiras.',
            'Soa estranho, e obedece. Troque por “muitas” e confira o plural.',
          ],
          [
            'Elas mesmas consertaram o sino.',
            'Essa obedece: “mesmas” reforça “elas” e combina com elas.',
          ],
        ],
      },
      {
        text: [
          steps(
            'Faz três anos que o sino desta casa não falha.',
            'Na última noite, haviam duzentas pessoas no salão.',
            'Existem cadeiras para todos, menos para o gato.',
            'Devem chegar mais vinte na sexta.',
            'É necessária a sua ajuda para descarregá-las.',
          ),
          source('Cartaz escrito para este livro, com um engano.'),
        ],
        q: 'Que linha do cartaz precisa de correção, segundo a norma-padrão?',
        right: [
          'A segunda',
          'Com o sentido de existir, “haver” fica no singular: havia duzentas pessoas.',
        ],
        wrong: [
          [
            'A primeira',
            '“Faz três anos” segue a norma. Contando tempo, “fazer” também fica no singular.',
          ],
          [
            'A terceira',
            '“Existir” tem sujeito, as cadeiras, e concorda com elas. É nisso que difere de “haver”.',
          ],
          ['A quarta', 'São as cadeiras que devem chegar: “devem”, no plural.'],
          ['A quinta', 'A ajuda é necessária. O artigo pede o feminino.'],
        ],
      },
      {
        text: [
          'Otaviano, achei a chave da vitrola. Estava com o relojoeiro da esquina, o homem ___ quem sua tia desconfiou a vida inteira. Ele era louco por ela e confiava nela. Sonhava com ela, imagine. Foi a ele que ela pediu, no fim, que trocasse a agulha.',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Que preposição completa o bilhete, segundo a regência do verbo?',
        right: ['de', 'Quem desconfia, desconfia de alguém.'],
        wrong: [
          ['em', 'É o que pede “confiar”, o contrário exato. Desconfiar mudou de preposição.'],
          ['com', 'Com quem se sonha. Mas nessa frase ninguém dormiu ainda.'],
          ['por', 'Serve para a loucura dele, na frase seguinte.'],
          ['a', 'Pede-se a alguém. A tia levou a vida inteira para chegar a esse verbo.'],
        ],
      },
      {
        text: [
          'Antes de embarcar, Caetana leu o aviso, soube do atraso e pediu ao piloto, a quem o filho contava uma piada sem graça nenhuma, **que o barco esperasse a avó**.',
          source('Frase escrita para este livro.'),
        ],
        q: 'A oração em destaque completa o sentido de',
        right: [
          '“pediu”',
          'Pule o que está entre vírgulas: pediu ao piloto que o barco esperasse a avó.',
        ],
        wrong: [
          ['“leu”', 'O que ela leu já está dito: o aviso.'],
          ['“soube”', 'Soube do atraso. O verbo não ficou devendo nada.'],
          ['“contava”', 'É o verbo mais próximo. O filho, porém, contava uma piada.'],
          ['“embarcar”', 'Não pede complemento nenhum, só um barco.'],
        ],
      },
      {
        text: [
          'Ataíde foi ver a irmã porque tinham brigado e ele queria ter razão pessoalmente. Embora já passasse dos noventa, recusou carona: como a estrada era comprida, teria tempo de ensaiar. À medida que andava, a chuva apertava e os argumentos encolhiam. Quando ela abriu a porta, ele só disse: “Estou molhado”.',
          source('Conto escrito para este livro.'),
        ],
        q: 'No conto, a oração concessiva apresenta como obstáculo',
        right: [
          'a idade',
          'Mais de noventa anos seriam um bom motivo para aceitar carona. Ele foi a pé.',
        ],
        wrong: [
          ['a briga', 'Vem com “porque”. Foi ela que o pôs na estrada.'],
          [
            'a distância',
            'Vem com “como”, e Ataíde a conta como vantagem: mais tempo para ensaiar.',
          ],
          ['a chuva', 'Aparece na proporcional. Aumenta junto com os passos.'],
          ['o orgulho', 'Está no conto todo, sem oração nenhuma. E acaba na porta.'],
        ],
      },
      {
        text: [
          'Igor tinha um poema e um plano: fugir no intervalo. Mas a luz acabou às oito. À medida que as velas se apagavam, ele avançava uma fileira. Com três velas, estava na segunda. Com uma, no primeiro degrau. No escuro completo, ouviu-se o poema inteiro, sem um tropeço. Quando a luz voltou, o microfone balançava sozinho.',
          source('Conto escrito para este livro.'),
        ],
        q: 'À medida que a luz diminui, o que aumenta em Igor?',
        right: [
          'A coragem',
          'Cada vela a menos lhe dá um passo a mais. O escuro é o paletó que ele não tinha.',
        ],
        wrong: [
          ['O medo', 'O escuro costuma trazê-lo. A Igor, foi ele que levou o medo embora.'],
          ['A pressa', 'Ele queria fugir, é verdade. Acabou indo devagar e para o outro lado.'],
          [
            'A vergonha',
            'Ela explica a fuga no fim. Enquanto as velas se apagam, é o que vai diminuindo.',
          ],
          ['A curiosidade', 'Quem avança para ver melhor não espera que a luz acabe.'],
        ],
      },
    ],
  },
} satisfies Section;

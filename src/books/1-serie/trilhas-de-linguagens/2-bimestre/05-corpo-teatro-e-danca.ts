import { figure, heading, list, table, topic } from '#book/write.ts';
import { cases } from './practice.ts';

export default topic({
  id: 't05',
  title: 'O corpo fala: teatro e dança',
  skills: ['LGGOA4C1', 'LGGOA3C3'],

  reading: [
    'Sua mãe aparece na porta, põe as mãos na cintura e levanta uma sobrancelha. Ela não disse nada, e você já foi lavar a louça. Isso é **comunicação não verbal**: falam o **gesto** das mãos, a **postura** do tronco, o **olhar**, a **distância** entre as pessoas e o **ritmo** dos movimentos. O sentido varia com a cultura e a situação, por isso nenhuma leitura é garantida.',
    'No palco, o espaço também fala. Quem vem à **frente** fica íntimo do público; quem vai ao **fundo** parece distante; o **centro** atrai a atenção. O **plano alto** sugere poder, e o **plano baixo**, rente ao chão, fragilidade.',
    figure('05-planos.svg', {
      alt: 'Num palco, uma figura de pé sobre um caixote, com as mãos na cintura, e outra encolhida no chão.',
      caption: 'Quem manda nesta cena? Você soube sem ler uma palavra.',
    }),
    heading('A plateia sobe ao palco'),
    'Nos anos 1970, o carioca Augusto Boal criou o **Teatro do Oprimido**, para ensaiar saídas para injustiças reais. Com o tempo, o método ganhou várias formas:',
    list(
      '**Teatro-fórum**: alguém da plateia substitui um personagem e tenta mudar o final.',
      '**Teatro-imagem**: os corpos viram estátuas, sem fala.',
      '**Teatro-jornal**: notícias viram cenas.',
      '**Teatro invisível**: a cena acontece num lugar público, e ninguém sabe que é teatro.',
      '**Teatro legislativo**: das cenas saem propostas de lei.',
    ),
    'O teatro tradicional costuma ter **personagem**, **enredo**, **texto decorado**, **cenário** e **plateia separada**. A **performance** pode dispensar tudo isso: o artista, como ele mesmo, realiza uma ação real. Nos dois casos, a experiência é de corpo presente. Você vê, ouve, sente o cheiro da cena e o tremor do tablado.',
    heading('Danças que guardam memória'),
    table(
      ['Dança', 'Como reconhecer'],
      ['**Carimbó**', 'Pará: saias rodadas e tambor de tronco escavado.'],
      ['**Frevo**', 'Pernambuco: saltos, metais e sombrinha.'],
      ['**Samba de roda**', 'Bahia: palmas, viola e passos miúdos.'],
      ['**Bumba meu boi**', 'Maranhão: a morte e a ressurreição de um boi.'],
      ['**Jongo**', 'Sudeste: tambores e versos em forma de enigma.'],
    ),
    'As cinco são **patrimônio cultural imaterial**: vivem enquanto alguém as ensina e as recria.',
    heading('Todo corpo dança, todo mundo assiste'),
    'Diante de um corpo diferente, um grupo pode **imitar** o passo padrão, **simplificá-lo**, **substituí-lo** por outro só para aquela pessoa ou **separar** um número para ela. A **dança inclusiva** prefere **ampliar** o vocabulário: o giro de uma cadeira de rodas vira material para todos.',
    'O público também é variado. A **audiodescrição** narra o que se vê; a **Libras** e a **legenda** mostram o que se diz, em sinais ou por escrito; a **linguagem simples** troca palavras difíceis por exemplos; a **sessão tranquila** reduz luzes e sons fortes.',
  ],

  activities: [
    cases('emocao-t05', {
      title: 'Leia o corpo',
      instruction: 'Escolha a leitura mais comum. Depois, experimente a postura.',
      label: 'Cena {n}:',
      miss: 'Nao e a leitura mais comum dessa postura.',
      items: [
        {
          text: 'Ombros caídos, cabeça baixa, pés que se arrastam.',
          options: ['Raiva', 'Medo', 'Tristeza', 'Surpresa'],
          answer: 2,
          why: 'Na tristeza, o corpo parece pesar mais.',
        },
        {
          text: 'Punhos fechados, dentes cerrados, tronco para a frente.',
          options: ['Raiva', 'Vergonha', 'Alegria', 'Medo'],
          answer: 0,
          why: 'A raiva tensiona e avança.',
        },
        {
          text: 'Um passo atrás, olhos arregalados, braços protegendo o peito.',
          options: ['Tédio', 'Orgulho', 'Tristeza', 'Medo'],
          answer: 3,
          why: 'O medo recua e se protege.',
        },
        {
          text: 'Queixo erguido, peito aberto, passos lentos e largos.',
          options: ['Ansiedade', 'Orgulho', 'Surpresa', 'Vergonha'],
          answer: 1,
          why: 'O orgulho ocupa espaço sem pressa.',
        },
      ],
    }),
  ],

  questions: [
    {
      title: 'Estátuas que falam',
      ask: 'Com dois colegas, monte uma estátua de uma injustiça e outra da solução. O que mudou nos corpos?',
      hint: 'Anote quem ficou mais alto, quem olhava para quem e a distância entre vocês em cada imagem.',
    },
  ],

  curiosities: [
    'Boal chamava o público de “espect-ator”: alguém que assiste e também age. Ficar só na poltrona, com ele, era difícil.',
    'O carimbó é patrimônio cultural do Brasil desde 2014. O nome vem do curimbó, o tambor em que o tocador se senta.',
    'Há companhias profissionais em que bailarinos com e sem deficiência criam juntos. Muleta, ali, pode virar asa.',
    'Tente não comunicar nada por dez segundos. Pronto: você comunicou que estava tentando.',
  ],

  quiz: {
    id: 'qt05',
    label: 'Tema 05',
    key: 'EDCBAEDCBA',
    questions: [
      {
        q: 'Dois atores discutem numa fila de verdade porque um idoso foi passado para trás. As pessoas opinam e vão embora sem saber que era ensaiado. Que forma de Boal é essa?',
        right: ['Teatro invisível', 'O público participa sem saber que há uma cena.'],
        wrong: [
          ['Teatro-fórum', 'No fórum, a plateia sabe do jogo e assume um papel.'],
          ['Teatro-imagem', 'Ele usa corpos parados e calados.'],
          ['Teatro-jornal', 'O ponto de partida seria uma notícia.'],
          ['Teatro legislativo', 'Dali não saiu proposta de lei.'],
        ],
      },
      {
        q: 'Um grupo lê em voz alta a manchete “Merenda melhora no estado” enquanto encena alunos raspando uma panela vazia. A plateia assiste sentada. Que forma de Boal é essa?',
        right: ['Teatro-jornal', 'A notícia vira cena, e a cena a põe em dúvida.'],
        wrong: [
          ['Teatro-imagem', 'Nele os corpos ficariam parados e calados.'],
          ['Teatro-fórum', 'Ninguém da plateia entra para mudar o final.'],
          ['Teatro invisível', 'Todos ali sabem que é teatro.'],
          ['Teatro legislativo', 'Da cena não saiu proposta de lei.'],
        ],
      },
      {
        q: 'Um avô ensina ao neto a festa da sua terra: entre danças e cantos, o animal mais querido do fazendeiro morre e depois volta à vida. Que patrimônio ele mantém vivo?',
        right: [
          'Bumba meu boi',
          'Morte e ressurreição formam o enredo dessa festa, forte no Maranhão.',
        ],
        wrong: [
          ['Carimbó', 'A dança paraense se reconhece pela saia rodada e pelo tambor de tronco.'],
          ['Frevo', 'O frevo é pernambucano, de saltos e sombrinha.'],
          ['Jongo', 'É do Sudeste e se distingue pelos versos em enigma.'],
          ['Samba de roda', 'É baiano, de palmas e viola.'],
        ],
      },
      {
        q: 'Numa cena sem palavras, a atriz repete o mesmo trajeto, com os mesmos movimentos, cada vez mais depressa. O público entende que ela está aflita. O que comunicou isso?',
        right: ['O ritmo', 'Só a velocidade mudou de uma volta para a outra.'],
        wrong: [
          ['O gesto', 'Os movimentos das mãos continuaram iguais.'],
          ['A postura', 'O caso não fala em tronco curvado ou erguido.'],
          ['O olhar', 'Nada se diz sobre os olhos dela.'],
          ['A distância', 'Não há outra pessoa de quem ela se aproxime.'],
        ],
      },
      {
        q: 'A diretora quer que o seringueiro pareça confiar um segredo aos espectadores, como a um amigo. Onde deve colocá-lo?',
        right: ['Na frente do palco', 'A proximidade cria intimidade com o público.'],
        wrong: [
          ['No fundo do palco', 'Lá ele pareceria afastado de quem assiste.'],
          ['No centro do palco', 'O centro dá destaque, mas não aproxima.'],
          ['No plano alto', 'A altura o faria parecer poderoso.'],
          ['No plano baixo', 'Junto ao chão, a ideia seria de fragilidade.'],
        ],
      },
      {
        q: 'Nina dança de muletas. Na hora do salto, o grupo combina que ela, e só ela, vai bater palmas. Que escolha o grupo fez com o passo?',
        right: ['Substituir', 'O salto foi trocado por outra ação apenas para Nina.'],
        wrong: [
          ['Ampliar', 'Ampliar seria levar os movimentos dela para a dança de todos.'],
          ['Simplificar', 'Uma versão simplificada ainda seria um salto, só que menor.'],
          ['Imitar', 'Ela não está copiando o passo padrão.'],
          ['Separar', 'Nina continua na mesma coreografia, sem número à parte.'],
        ],
      },
      {
        q: 'Num palco que imita uma cozinha, uma artista recita de cor a história da sua mudança de cidade, do começo ao fim, para o público sentado. Ela usa o próprio nome e não finge ser ninguém. Que elemento tradicional dispensou?',
        right: ['O personagem', 'Na performance, quem age é a própria artista.'],
        wrong: [
          ['O cenário', 'A cozinha montada é um cenário.'],
          ['O enredo', 'Há uma história com começo e fim.'],
          ['O texto decorado', 'Ela recita de cor.'],
          ['A plateia separada', 'O público segue sentado, só assistindo.'],
        ],
      },
      {
        q: 'Dona Alzira perdeu a audição depois de idosa. Enxerga bem, adora ler e nunca aprendeu sinais. Que recurso lhe permite acompanhar os diálogos da peça?',
        right: ['Legenda projetada', 'As falas chegam por escrito, na língua que ela domina.'],
        wrong: [
          ['Intérprete de Libras', 'Nem toda pessoa surda usa a língua de sinais.'],
          ['Audiodescrição', 'A narração das imagens atende quem não as vê.'],
          ['Linguagem simples', 'Palavras mais fáceis continuariam sem ser ouvidas.'],
          ['Sessão tranquila', 'Baixar luz e som não mostra o que se diz.'],
        ],
      },
      {
        q: 'No ensaio aberto, um menino do 3º ano vê e ouve tudo, e até gosta do trovão. No fim, pergunta o que é “segregação socioespacial”. O que o grupo deve adotar na estreia?',
        right: [
          'Linguagem simples',
          'Um exemplo no lugar do termo difícil traz o menino para a história.',
        ],
        wrong: [
          ['Sessão tranquila', 'Ela suaviza luzes e sons, que não o incomodaram.'],
          ['Audiodescrição', 'Ele enxergou a cena inteira.'],
          ['Legenda projetada', 'Por escrito, a expressão continuaria difícil.'],
          ['Intérprete de Libras', 'Esse recurso atende quem usa a língua de sinais.'],
        ],
      },
      {
        q: 'Sentado na beira do tablado, bem longe dos refletores, um espectador fecha os olhos e tapa os ouvidos. Mesmo assim, acompanha cada batida do sapateado. O que lhe traz o ritmo?',
        right: ['O tremor do chão', 'No teatro, a cena também chega pelo tato.'],
        wrong: [
          ['O giro da saia', 'Para vê-lo, seria preciso abrir os olhos.'],
          ['O cheiro da cena', 'O cheiro se espalha devagar e não marca batidas.'],
          ['O timbre da voz', 'A voz chega pelos ouvidos, que estão tapados.'],
          ['O calor das luzes', 'Os refletores estão longe, e o calor não acompanha os pés.'],
        ],
      },
    ],
  },
});

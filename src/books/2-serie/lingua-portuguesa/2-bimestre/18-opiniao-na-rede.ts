/*
 * Follows one short opinion article from research to publication. The finished text comes first,
 * and the sections after it go back over the nine days behind it: the price check that changed the
 * thesis, the rough draft, the rest before revision, and the hedges that were cut. A table then
 * sets the article against three kinds of platform, and the ordering activity replays the process.
 * Since the later blocks quote or summarise the article, its facts have to stay in agreement with
 * them, above all the spring, seu Lázaro, the notebook to sign and the single doubt kept for the
 * ending.
 */
import { callout, heading, order, source, steps, table, topic } from '#book/write.ts';

/**
 * The first version must contain exactly nine hedges, because the next paragraph counts nine
 * cushions: “eu acho que”, “na minha opinião”, “pelo menos para mim”, “meio que”, “eu sinto que”,
 * “talvez”, “a meu ver”, “um pouco”, “eu acho”. The anecdote depends on the clock being twenty
 * minutes slow: when it shows seven, it is already 7:20 and the boat is leaving. In order, items
 * are written in their true sequence and carry no index, so position is the only record of the
 * answer. They refine the four steps: asking the price is research, the drawer and the cutting are
 * both revision, and replying follows publication.
 */
export default topic({
  id: 'c18',
  title: 'Do rascunho ao botão “publicar”',
  skills: ['EM13LP20'],

  reading: [
    'O artigo abaixo se lê em um minuto. Levou nove dias.',
    callout(
      'Consertem o relógio da praça',
      'Às sete em ponto, pelo relógio da praça, minha avó Guiomar chegou ao porto. O barco já ia na curva. Ela voltou para casa com a mala, o bolo e a vela de oitenta anos da irmã, que mora a um dia de viagem.',
      'O tempo de uma cidade é público, como a rua. Um relógio que atrasa vinte minutos gasta o que é dos outros.',
      'Na quinta-feira, fiquei uma hora debaixo dele. Onze pessoas olharam para cima. Três acertaram por ele o relógio que traziam, e que estava certo. Falta uma mola. Custa noventa reais, segundo seu Lázaro, relojoeiro, que a põe de graça.',
      'Passe hoje pela barbearia e assine o caderno, que na sexta vai à prefeitura.',
      'Posso estar errada. Talvez haja na cidade coisa mais urgente do que vinte minutos. Se houver, me digam qual. E a que horas.',
    ),
    source('Artigo de Zélia, escrito para este livro.'),

    heading('O que houve nesses nove dias'),
    steps(
      '**Pesquisar.** Zélia ia escrever que a prefeitura não queria gastar uma fortuna. Foi perguntar o preço. A fortuna cabia num bolso, e ninguém a tinha pedido. Conferir números, nomes e fontes é fazer a **apuração**. Ela mudou a **tese**, a ideia que o artigo defende, enquanto mudar ainda era barato.',
      '**Rascunhar.** Escreveu até o fim sem voltar atrás. O **rascunho** pode ser feio: frase polida antes da hora é frase que dá pena cortar.',
      '**Revisar.** Deixou o papel dormir e o releu como se fosse de outra pessoa.',
      '**Publicar.** Só então escolheu o lugar.',
    ),

    heading('O parágrafo que quase saiu'),
    callout(
      'Primeira versão',
      'Eu acho que, na minha opinião, o tempo, pelo menos para mim, é meio que uma coisa de todos, e eu sinto que talvez o relógio, a meu ver, esteja gastando um pouco, eu acho, o que é dos outros.',
    ),
    'Procure a tese. Está ali, debaixo de nove almofadas. Cada uma delas é uma **atenuação**, palavra que baixa a certeza do que se diz. O artigo é assinado, e já se sabe de quem é a opinião. Zélia tirou todas e guardou uma para o fim. Sozinha, a dúvida deixou de ser medo e virou convite.',

    heading('O mesmo artigo, três portas'),
    table(
      ['Plataforma', 'O que ela muda'],
      ['Portal ou blogue', 'Há tempo para a avó chegar antes da tese.'],
      ['Rede de textos curtos', 'Cada pedaço pode viajar sozinho e precisa se explicar.'],
      ['Rede profissional', 'O tom é formal, e conta o que se viveu no trabalho.'],
    ),
    'Nas três, lê-se muito no telefone, e um parágrafo de cinco linhas no computador vira ali uma parede. Nas três, o leitor convencido pergunta: “E eu com isso?”. A resposta é a **chamada para ação**. A de Zélia cabe no caminho do pão: passe, assine.',
  ],

  activities: [
    order('c18', {
      title: 'Os nove dias de Zélia',
      instruction: 'Ponha o caderno dela na ordem em que as coisas aconteceram.',
      items: [
        'Perguntar a seu Lázaro quanto custa a mola.',
        'Escrever tudo de uma vez, com os tropeços.',
        'Guardar a folha na gaveta até o dia seguinte.',
        'Tirar os “eu acho” e devolver um.',
        'Apertar o botão “publicar”.',
        'Responder a quem discordou.',
      ],
    }),
  ],

  questions: [
    {
      ask: 'Que coisa pequena e pública anda errada há tempo demais? Escreva a cena que abriria o artigo e a tese que viria depois.',
      hint: 'Contra um banco de praça sem encosto, alguém começou por um casal de velhos que se sentava de costas um para o outro, para se apoiar. A tese veio em sete palavras: “Descansar também é usar a cidade”. Procure primeiro a pessoa. O que o defeito a obriga a fazer?',
    },
    {
      ask: 'Escreva uma opinião sua com cinco atenuações. Corte todas. Depois devolva uma só: onde ela faz falta?',
      hint: 'Em “talvez a sopa esteja um pouco salgada, eu acho”, há três. Sem nenhuma, a cozinheira se ofende. Com a primeira, prova de novo. Leia a sua frase a alguém nas duas versões e repare em que momento a pessoa quis responder.',
    },
  ],
});

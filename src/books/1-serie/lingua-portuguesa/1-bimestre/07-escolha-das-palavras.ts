import { callout, heading, list, reveal, table, topic } from '#book/write.ts';
import { ask } from './games.ts';

export default topic({
  id: 't07',
  title: 'O peso de cada palavra',
  skills: ['EM13LP06', 'REC9EF1'],

  reading: [
    'Trinta estudantes passaram a manhã no pátio da prefeitura, pedindo transporte. No dia seguinte, três jornais contaram o caso. As manchetes são inventadas, mas você já viu outras parecidas.',
    table(
      ['Manchete', 'O leitor imagina'],
      ['Estudantes **ocupam** pátio da prefeitura', 'um protesto'],
      ['Estudantes **invadem** pátio da prefeitura', 'um delito'],
      ['Estudantes **visitam** pátio da prefeitura', 'um passeio'],
    ),
    'Um verbo mudou, e o julgamento veio junto. A escolha de palavras chama-se **seleção lexical**, e a impressão que ela produz é um **efeito de sentido**. Sinônimos perfeitos quase não existem.',
    heading('Onde a opinião se esconde'),
    list(
      'No **verbo de dizer**. Quem *diz* ou *informa* apenas transmite; quem *admite* reconhece uma falha; quem *alega* dá uma razão de que o jornal duvida; quem *garante* mostra certeza; quem *denuncia* acusa alguém.',
      'No **adjetivo** e no **substantivo**. A mesma construção é um *casarão histórico* ou um *prédio velho*.',
      'No **diminutivo**, que pode indicar tamanho, carinho, desprezo ou intensidade: *mesinha*, *vovozinha querida*, *timinho*, *cedinho*.',
      'Na **voz passiva**, que põe como sujeito quem sofre a ação e permite apagar quem agiu: “Árvores foram derrubadas”. Por quem?',
    ),
    heading('Palavrinhas que contam segredos'),
    '“A escola *ainda* não tem quadra” dá a entender que já deveria ter. “A escola *voltou a* ter merenda” revela que houve uma interrupção. “*Até* o diretor dançou” avisa que ele era o menos provável. “*Só* dez vieram” mostra que se esperava mais. A informação que vem de carona numa palavra é um **pressuposto**.',
    heading('A ordem também fala'),
    'Compare: “O celular é bom, mas é caro” e “O celular é caro, mas é bom”. Os fatos são iguais. No entanto, a primeira pessoa vai embora e a segunda abre a carteira. O que vem depois do *mas* pesa mais na conclusão.',
    'A publicidade conhece bem a arrumação das palavras. Usa a **antítese**, que aproxima opostos (“preço pequeno, sabor gigante”); a **gradação**, que sobe degrau por degrau (“prove, goste, apaixone-se”); a **repetição**, que martela (“é hoje, é hoje, é hoje”); e a **inversão**, que tira um termo do lugar de costume para destacá-lo (“de farinha entendemos nós”).',
    callout(
      'O teste da troca',
      'Desconfiou de uma palavra? Ponha outra no lugar e releia. A diferença entre as duas frases mostra o efeito daquela escolha, tenha o autor pensado nele ou não.',
    ),
  ],

  activities: [
    reveal('pares', {
      title: 'Parece igual, mas não é',
      instruction: 'Diga em voz alta a diferença e abra para comparar.',
      items: [
        {
          title: 'Gasto × investimento',
          text: 'O dinheiro que sai é o mesmo. No **gasto**, ele some; no **investimento**, promete voltar.',
        },
        {
          title: 'Teimoso × persistente',
          text: 'Nenhum dos dois desiste. Chamamos de **persistente** aquele com quem concordamos.',
        },
        {
          title: 'Mato × floresta',
          text: '**Mato** soa como algo a limpar. **Floresta** soa como algo a proteger.',
        },
        {
          title: 'Aumento × reajuste',
          text: 'O passageiro reclama do **aumento**. A empresa anuncia um **reajuste**, como quem só põe o preço no lugar.',
        },
        {
          title: 'Um grande homem × um homem grande',
          text: 'Aqui mudou apenas a ordem. Antes do nome, o adjetivo mede o valor; depois, a altura.',
        },
      ],
    }),
    ask('mas', {
      title: 'O que vem depois do “mas”',
      items: [
        {
          text: 'Você quer convencer a família a ir ao balneário. Qual frase ajuda mais?',
          options: ['É bonito, mas é longe.', 'É longe, mas é bonito.'],
          answer: 1,
          why: 'A conclusão segue a última parte: quem termina em “bonito” já está pegando a toalha.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'O time da escola perdeu a final por 2 a 1. Escreva a manchete do jornal da sua escola e a do jornal da escola campeã, sem mentir em nenhuma.',
      hint: 'Decida primeiro quem será o sujeito de cada frase. Depois experimente verbos diferentes para o mesmo placar e veja o que acontece se entrar um “só”, um “até” ou um “mas” em algum ponto.',
    },
  ],

  curiosities: [
    'Carro usado virou “seminovo” sem trocar um parafuso. Foi a reforma mais barata da história do comércio.',
    'Manchete gosta de verbo no presente, mesmo quando o fato foi ontem: “Rio sobe”. Assim a notícia parece acontecer diante de você.',
    '“Noventa por cento sem gordura” e “dez por cento de gordura” são o mesmo produto. Adivinhe qual dos dois vai para a embalagem.',
  ],

  quiz: {
    id: 'quiz07',
    key: 'ABDCD',
    questions: [
      {
        q: 'Uma moradora contou ao jornal que a fábrica despeja óleo no igarapé. O editor quer um verbo que apresente a fala como acusação. Qual completa “Moradora … despejo de óleo”?',
        right: ['denuncia', 'Denunciar é tornar pública a falta de outra pessoa.'],
        wrong: [
          ['admite', 'Com esse verbo, a culpa pareceria ser dela.'],
          ['alega', 'O jornal daria a entender que duvida da moradora.'],
          ['garante', 'Garantir destaca a certeza, e aqui soaria até como promessa.'],
        ],
      },
      {
        q: 'Lê-se no mural: “A biblioteca voltou a abrir à noite”. O que a frase deixa pressuposto?',
        right: ['Houve uma interrupção.', 'Só volta a acontecer o que acontecia e parou.'],
        wrong: [
          ['Esperava-se mais.', 'Essa ideia viria com “só abre à noite”.'],
          ['Era o menos provável.', 'Quem marca o caso inesperado é “até”.'],
          ['A mudança está atrasada.', 'A cobrança apareceria em “ainda não abre”.'],
        ],
      },
      {
        q: 'O barqueiro avisa: “Encoste a carga bem juntinho da borda e deixe a corda esticadinha”. O que os diminutivos exprimem?',
        right: ['Intensidade', 'Ele quer a carga muito junto e a corda muito esticada.'],
        wrong: [
          ['Tamanho', 'Nem a carga nem a corda ficaram menores.'],
          ['Afetividade', 'É o valor de “minha vovozinha”; aqui se dá uma instrução de trabalho.'],
          ['Desprezo', 'Haveria desprezo em “que barquinho ordinário”.'],
        ],
      },
      {
        q: 'A placa da peixaria diz: “Fresco o nosso tambaqui é”. Que recurso põe a qualidade do peixe em destaque?',
        right: ['Inversão', 'O adjetivo saiu do fim da frase e foi para o começo.'],
        wrong: [
          ['Antítese', 'Seria preciso um par de opostos, como fresco e passado.'],
          ['Gradação', 'Não há uma série de termos em força crescente.'],
          ['Repetição', 'Cada palavra aparece uma única vez.'],
        ],
      },
      {
        q: 'A empresa trocou “Nós cobramos a taxa duas vezes” por “A taxa foi cobrada duas vezes”. Qual é o efeito da troca?',
        right: ['Apaga o responsável', 'Na voz passiva, quem cobrou pôde sumir da frase.'],
        wrong: [
          ['Põe o fato em dúvida', 'A dúvida viria com “teria sido cobrada”.'],
          ['Reduz o prejuízo', 'As “duas vezes” continuam lá.'],
          ['Transfere a culpa', 'Nenhuma outra pessoa é apontada como culpada.'],
        ],
      },
    ],
  },
});

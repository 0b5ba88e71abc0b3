/*
 * Builds the closing chapter of the book, about how to study for an exam and how to read an exam
 * question. The reading argues for spaced recall, takes one sample question apart piece by piece,
 * and gives advice for a blank mind. The activity turns the spacing idea into a four-day plan
 * filled in with the student's own words, and the quiz asks about faulty answers, an erased
 * instruction and a study timetable. As data it flows one way: the helpers produce the parts and
 * the outer call gathers them into the default export. The vocabulary introduced in the sample
 * question, such as comando and distrator, is reused in the questions and quiz, so it has to come
 * first.
 */
import { callout, heading, list, markedText, sheet, source, table, topic } from '#book/write.ts';

/**
 * Two parts are joined by string keys. In markedText, each [[phrase|key]] needs an entry of the
 * same name in notes: the option about the rooster ends in galo and leads to notes.galo. In the
 * sheet, each name in braces matches a key in fields, so with the example values the first line
 * reads "Quando: depois do banho." Rename a key on both sides. Quiz answers also hang on order:
 * the wardrobe letter gives the door before the kittens, and Felisberto's Thursday is the odd day
 * because contracts are read once, with no return before Friday's exam. Shuffling those passages
 * would make the marked answers false.
 */
export default topic({
  id: 'c30',
  title: 'Antes da prova',
  skills: ['EM13LP28'],

  reading: [
    'No domingo, Priscila estudou nove horas seguidas. Na sexta-feira, diante da prova, lembrava-se perfeitamente do ventilador.',
    'Não faltou esforço. Faltou segunda-feira. A memória se parece com um caminho no mato: passar nove vezes no mesmo dia deixa a grama deitada, e ela se levanta à noite. Passar em dias diferentes abre a trilha.',
    'Voltar ao mesmo assunto depois de um intervalo é a **revisão espaçada**. E o melhor jeito de voltar é com o livro fechado. Responda primeiro, confira depois. Se você esqueceu um pedaço, ótimo: procurá-lo é o que o prende.',

    heading('Uma questão por dentro'),
    markedText('c30-questao', {
      title: 'Toque em cada parte',
      text: [
        '[[“Troco despertador novo por galo preguiçoso. O despertador nunca falhou.”|texto]]',
        '[[Quem fez o anúncio quer, na verdade,|comando]]',
        'a) [[livrar-se de um aparelho ruim.|ruim]]',
        'b) [[levar um galo para o quintal.|galo]]',
        'c) [[dormir até mais tarde.|certa]]',
      ],
      notes: {
        texto:
          '**O texto.** Com o comando, ele forma o **enunciado**. Leia-o sabendo o que vai procurar.',
        comando:
          '**O comando** diz que trabalho fazer. “Na verdade” avisa: procure a intenção por trás do pedido.',
        ruim: '**Um distrator**, opção errada que parece certa. Quem troca um aparelho costuma ter queixa dele. Este nunca falhou.',
        galo: '**Outro distrator.** Está escrito no anúncio, e é por isso que tenta. Responde “o que ele pede?”, e não “o que ele quer?”.',
        certa:
          '**O gabarito**, a resposta esperada. Só ela explica por que o galo precisa ser preguiçoso.',
      },
    }),
    source('Questão escrita para este livro.'),
    'Antes de marcar, diga por que a opção mais tentadora está errada. Se não conseguir, talvez ela esteja certa.',

    heading('Se der branco'),
    'Dá em gente que estudou. A mão esfria, o coração corre, e o enunciado parece escrito em húngaro. Três coisas ajudam:',
    list(
      'Solte o ar devagar, até o fim, algumas vezes.',
      'Ponha no **rascunho** qualquer coisa que saiba do assunto, mesmo torta.',
      'Vá para outra questão e volte. A folha não conta a ninguém por onde você andou.',
    ),
    callout(
      'Quando a preocupação não vai embora',
      'Se ela tira o seu sono ou a sua fome por muitos dias, conte a um adulto de confiança ou procure o posto de saúde. O CVV conversa de graça, a qualquer hora, pelo telefone 188.',
    ),
    'Uma prova sabe como foi a sua manhã. De você, ela sabe bem pouco.',
    'E aqui este livro termina. Por outro lado, agora você tem com que discordar dele.',
  ],

  activities: [
    sheet('c30', {
      title: 'Quatro dias e nenhum domingo de nove horas',
      instruction: 'Preencha e copie o plano no caderno. Meia hora por dia já abre trilha.',
      fields: {
        primeiro: { label: 'O assunto que mais me escapa', example: 'as partes de uma lei' },
        segundo: { label: 'Um de que já sei a metade', example: 'os modalizadores' },
        hora: { label: 'A minha hora mais tranquila', example: 'depois do banho' },
        ouvinte: { label: 'Quem vai me ouvir explicar?', example: 'minha avó e o cachorro' },
      },
      text: [
        '**Quando:** {hora}.',
        '**1º dia.** Leio sobre {primeiro}, fecho o livro e escrevo três perguntas.',
        '**2º dia.** Respondo às três sem olhar. Depois leio sobre {segundo} e escrevo outras três.',
        '**3º dia.** Explico os dois assuntos em voz alta. Plateia: {ouvinte}. Onde eu travar, releio.',
        '**4º dia.** Só as perguntas que errei. Separo a caneta e vou dormir.',
      ],
      words: { make: 'Montar o plano' },
    }),
  ],

  questions: [
    {
      ask: 'Escreva uma questão sobre um tópico deste livro, com uma resposta certa e dois distratores que enganariam um amigo inteligente.',
      hint: 'Um distrator bobo não engana ninguém. Para “O que é uma ata?”, “um tipo de peixe” só faz rir. Já “o convite para uma reunião” faz pensar, porque passa perto. Que confusão você mesmo já fez nesse tópico? Ela dá um ótimo distrator.',
    },
    {
      ask: 'O que você diria, na véspera, a alguém que estudou e acha que não sabe nada?',
      hint: 'Comece pelo que não ajuda. “Fique calmo” nunca acalmou um goleiro antes do pênalti. Alguém lhe lembrou o treino de terça, e isso adiantou mais. Procure uma prova concreta do que a pessoa já sabe e uma coisa pequena que ela possa fazer em dez minutos.',
    },
  ],

  quiz: {
    id: 'quiz-c30-1',
    questions: [
      {
        text: [
          '**Trecho:** Na terça-feira, a lâmpada do farol queimou. Desde então, Nazário toca trompete a noite inteira, virado para o mar. Nenhum barco se perdeu. Os peixes mudaram de praia.',
          '**Pergunta:** Por que Nazário toca trompete à noite?',
          '**Resposta de Lino:** Porque se sente sozinho no farol.',
          source('Questão escrita para este livro.'),
        ],
        q: 'A resposta de Lino está errada porque',
        right: [
          'acrescenta o que o texto não diz',
          'A solidão combina com faróis, mas é de Lino. No trecho há uma lâmpada queimada e barcos a avisar.',
        ],
        wrong: [
          [
            'responde a uma outra pergunta',
            'Pediram um motivo, e ele deu um motivo. Só não é o do trecho.',
          ],
          [
            'troca a causa pela consequência',
            'Seria o caso de “porque os peixes mudaram de praia”.',
          ],
          [
            'exagera uma informação do texto',
            'Para exagerar, ele teria de partir de alguma. De solidão, ali, não há nem um pouco.',
          ],
        ],
      },
      {
        text: [
          'Perdeu-se um papagaio verde. Fala sem parar. Quem o achar já sabe o nosso endereço, a idade da minha sogra e onde fica a chave. Devolvam depressa.',
          'a) O papagaio já disse o que falta no anúncio.',
          'b) O dono parece ter menos saudade do que medo.',
          'c) Para proteger os segredos, ele os anuncia a todos.',
          source('Questão escrita para este livro.'),
        ],
        q: 'O comando dessa questão foi apagado. Pelas opções, ele perguntava',
        right: [
          'o que torna o anúncio engraçado',
          'Cada opção aponta um contraste, e é de contrastes assim que nasce o riso.',
        ],
        wrong: [
          [
            'com que finalidade foi publicado',
            'Para isso bastaria “reaver o papagaio”, que nenhuma opção diz.',
          ],
          [
            'que ideia o seu autor defende',
            'O autor tem pressa, e não uma tese. Nenhuma opção traz uma opinião dele.',
          ],
          ['por que a ave foi embora', 'Talvez a sogra saiba. As opções não tocam no assunto.'],
        ],
      },
      {
        text: [
          table(
            ['Dia', 'Plano de Felisberto'],
            ['Segunda', 'Ler sobre leis. Fechar o livro e escrever três perguntas.'],
            ['Terça', 'Responder às de segunda. Ler sobre crônicas.'],
            ['Quarta', 'Jogar bola. No caminho, contar ao irmão o que é uma crônica.'],
            ['Quinta', 'Ler sobre contratos durante três horas, sem distração.'],
            ['Sexta', 'No barco, refazer as perguntas erradas. Prova às dez.'],
          ),
          source('Plano escrito para este livro.'),
        ],
        q: 'Que dia desse plano se afasta da revisão espaçada?',
        right: [
          'Quinta',
          'Três horas aplicadas, e de uma vez só. Aos contratos ele não volta antes da prova.',
        ],
        wrong: [
          ['Terça', 'Há assunto novo, mas antes dele vem o de segunda, de livro fechado.'],
          [
            'Quarta',
            'Parece folga. No caminho do campo, porém, ele puxa pela memória a leitura da véspera.',
          ],
          ['Sexta', 'Rever os erros, dias depois, é revisão espaçada, mesmo num barco.'],
        ],
      },
      {
        text: [
          '**Carta:** Não vendo o armário. Ele não passa pela porta, porque a casa foi feita em volta dele. A gata tem os filhotes lá dentro, todo mês de junho. E é atrás dele que o meu irmão some na hora da louça.',
          '**Comando:** Segundo a carta, qual é a primeira razão para não vender o armário?',
          '**Resposta de Ursulina:** É dentro dele que nascem os gatinhos.',
          source('Questão escrita para este livro.'),
        ],
        q: 'Que trecho do comando Ursulina deixou escapar?',
        right: ['“a primeira”', 'Os gatinhos vêm em segundo lugar. Antes deles está a porta.'],
        wrong: [
          ['“segundo a carta”', 'Foi de lá que ela tirou a resposta, e não da própria cabeça.'],
          ['“razão para”', 'Os gatinhos são uma razão, e das que comovem.'],
          ['“não vender”', 'Se o tivesse pulado, ela procuraria um bom comprador.'],
        ],
      },
      {
        text: [
          'A questão 4 era um muro. Reli o comando três vezes, e ele me olhou de volta. Soltei o ar devagar, como ensina a minha tia: o muro ficou calmíssimo. Enchi o rascunho de setas. Aí perdi a paciência e virei a folha. Na 9, uma nota de rodapé explicava a palavra que eu não entendia na 4. Voltei correndo, e o muro tinha uma porta. *Etelvina*',
          source('Diário escrito para este livro.'),
        ],
        q: 'Etelvina conseguiu resolver a questão 4 graças a',
        right: [
          'uma mudança de questão',
          'A palavra que faltava estava na 9. Parada na 4, ela não a teria encontrado.',
        ],
        wrong: [
          ['uma releitura do comando', 'Foram três, e o comando só olhou de volta.'],
          [
            'uma respiração mais lenta',
            'É um bom conselho da tia. Nesse dia, porém, quem se acalmou foi o muro.',
          ],
          ['um rascunho bem cheio', 'As setas não levaram a lugar nenhum.'],
        ],
      },
    ],
  },

  curiosities: [
    'No século XIX, Hermann Ebbinghaus decorou sílabas sem sentido para medir quanto se esquece. Esqueceu muito, e anotou tudo. 🧪',
    'Nos estaleiros, “gabarito” é o molde das peças do navio. Se a tábua não couber nele, melhor descobrir antes de chegar ao mar. ⛵',
    'Na véspera, separe a caneta, a água e a roupa. De manhã cedo, a sua cabeça deve ter um trabalho só: sair da cama. ⏰',
  ],
});

/*
 * Builds a lesson on modality, the way a speaker's attitude shows in a sentence, and passes it to
 * topic() as the module's default export. The helper calls nested in the object literal run first,
 * when the module is loaded, so topic() receives their results already set in teaching order. The
 * reading sorts marker words into three families: certainty, obligation or permission, and
 * feeling. The activity has the reader place expressions from an invented review in those
 * families, and the quiz applies them to short scenes. The family names come back in the notes and
 * the last question, so renaming one means changing all those places.
 */
import { callout, heading, markedText, source, table, topic } from '#book/write.ts';

/**
 * The keys of notes repeat the eight expressions in double square brackets, down to accents and
 * capitals: [[É proibido]] has a capitalised key, [[é preciso]] a lower-case one. Edit both sides
 * together, or they stop matching. {opened} sits in an ordinary quoted string, so JavaScript
 * leaves it unfilled and markedText gets it as written. In the quiz, right is one answer with its
 * explanation, and wrong is a list of such pairs. Explanations lean on passage details: the count
 * falling from 12 to 11 refutes “Ninguém comeu empada nenhuma”. The last question needs no text
 * because q quotes its whole sentence.
 */
export default topic({
  id: 'c06',
  title: 'Modalização',
  skills: ['EM13LP07'],

  reading: [
    'A mãe de Leandra tinha escrito num papelzinho: “O barco sai às seis”. Na beira do rio, Leandra perguntou, só para confirmar. Ouviu três respostas.',
    table(
      ['Quem', 'O que disse'],
      ['O menino da cocada', 'Parece que sai às seis.'],
      ['O fiscal do porto', 'É obrigado a sair às seis.'],
      ['O dono do bar', 'Infelizmente, sai às seis.'],
    ),
    'O barco é o mesmo, e a hora também. O que muda é a atitude de quem fala. Marcar essa atitude na frase é **modalizar**, e as palavras que fazem isso são os **modalizadores**. Há três famílias.',

    heading('Quanto sei, quanto mando, quanto gosto'),
    table(
      ['Modalização', 'Modalizadores'],
      [
        '**Epistêmica**: o grau de certeza',
        'parece que, talvez, provavelmente, sem dúvida, é certo que',
      ],
      [
        '**Deôntica**: o que é obrigatório, permitido ou proibido',
        'é preciso, é proibido, é permitido, obrigatoriamente',
      ],
      [
        '**Apreciativa**: o que se sente ou se acha',
        'infelizmente, ainda bem que, que pena; adjetivos como *lindo* e *vergonhoso*',
      ],
    ),
    'Já o papelzinho da mãe não traz modalizador nenhum. É uma **asserção** simples, e quem a escreveu responde por ela inteira. Se o barco sair às cinco, o menino da cocada estará desculpado.',

    heading('O caso do “certamente”'),
    'Um dia, Hildebrando perguntou pelo filho na porta da escola. “Está na sala três”, disse um colega. “Certamente está na sala três”, disse outro. Hildebrando foi à sala três bem mais tranquilo com o primeiro.',
    'Por quê? Quem viu o menino não precisa garantir nada. Às vezes, a palavra que promete certeza aparece justamente onde faltou olhar. Não é uma regra para todos os casos. É um bom motivo para perguntar: como você sabe?',
    callout(
      'Ponha e tire',
      'Diga em voz alta: “A sopa está pronta”. Agora ponha antes dela *talvez*, depois *é preciso que*, depois *até que enfim*. Repare que às vezes o verbo também muda de roupa: está, esteja.',
    ),
  ],

  activities: [
    markedText('c06', {
      title: 'O que pensa este hóspede?',
      instruction:
        'O comentário é inventado, e o hóspede também. Toque em cada expressão marcada para saber de que família ela é.',
      text: [
        '“[[Felizmente]], a pousada fica longe de tudo. [[Parece que]] o quarto tem chuveiro. [[Talvez]] seja a goteira.',
        '[[É proibido]] cozinhar, e [[é preciso]] deixar os sapatos na escada, onde o cachorro faz a escolha dele.',
        'O café da manhã é [[inesquecível]]. Foi, [[sem dúvida]], o primeiro que cortei com serrote. [[É permitido]] voltar sem avisar. Volto em maio.”',
      ],
      notes: {
        Felizmente:
          '**Apreciativa.** A distância é um fato. O “felizmente” diz o que o hóspede acha dele.',
        'Parece que':
          '**Epistêmica.** Ele tem um indício, e não se compromete: pode ser um chuveiro.',
        Talvez: '**Epistêmica.** A certeza desceu mais um degrau, e pinga.',
        'É proibido': '**Deôntica.** Uma proibição da casa, que ele apenas repete.',
        'é preciso': '**Deôntica.** Uma obrigação, boa sobretudo para o cachorro.',
        inesquecível:
          '**Apreciativa.** Um adjetivo que avalia. Se é elogio, só a frase seguinte conta.',
        'sem dúvida': '**Epistêmica.** Certeza total, e o serrote como testemunha.',
        'É permitido': '**Deôntica.** Permissão também é desta família, como dever e proibição.',
      },
      count: '{opened} expressão(ões) explorada(s). Continue clicando!',
    }),
  ],

  questions: [
    {
      ask: 'Escreva a previsão do tempo de amanhã três vezes: para quem vai à pesca, para quem manda na festa e para quem odeia chuva.',
      hint: 'A chuva é uma só. Para a pesca interessa a certeza: “é provável que chova depois das três”. Que família de modalizadores combina com quem dá ordens? E com quem já está de cara fechada na janela? Troque uma palavra por vez.',
    },
    {
      ask: 'Ouça uma conversa durante cinco minutos e anote os modalizadores. Que família ganhou, e o que isso diz da conversa?',
      hint: 'Não é preciso anotar quem falou. Numa fila de padaria, por exemplo, contaram-se nove “graças a Deus” e um “acho que acabou”: muita apreciação e uma dúvida importante. Numa reunião de trabalho, o que você esperaria encontrar?',
    },
  ],

  quiz: {
    id: 'quiz-c06-1',
    questions: [
      {
        text: [
          'É curioso que, na festa, ninguém tenha comido a última empada. Todos a viram. Alguém talvez a quisesse, e era preciso liberar a travessa. Ela dormiu sozinha no prato, com o garfo ao lado. De manhã, só restava o garfo.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'Com a expressão “É curioso que”, a cronista',
        right: [
          'avalia um fato',
          'Na festa ninguém tocou na empada, disso ela sabe. O “curioso” é o que ela acha do caso.',
        ],
        wrong: [
          ['levanta uma hipótese', 'A hipótese vem com “talvez”, duas frases depois.'],
          ['impõe um dever', 'O dever está em “era preciso liberar a travessa”.'],
          [
            'garante uma informação',
            'Ela não reforça a certeza. Conta um fato e se espanta com ele.',
          ],
        ],
      },
      {
        text: [
          'Às dez, Hildebrando contou doze empadas. Às onze, eram onze. Teodora tinha passado pela cozinha para beber água. O gato dormia na cadeira ao lado da travessa, com farinha no bigode. Hildebrando não viu ninguém comer nada, e quer contar o caso sem dizer mais do que sabe.',
          source('Cena escrita para este livro.'),
        ],
        q: 'Que frase combina com o que ele sabe?',
        right: [
          'O gato pode ter comido uma empada',
          'O bigode com farinha é um indício. Dá uma possibilidade, e não uma certeza.',
        ],
        wrong: [
          [
            'O gato comeu uma empada com certeza',
            'A farinha aponta para ele. Mas travessa tem farinha em volta, e ninguém viu a mordida.',
          ],
          [
            'Teodora provavelmente comeu uma empada',
            'Ela esteve na cozinha. Contra ela, porém, não há uma migalha.',
          ],
          [
            'Ninguém comeu empada nenhuma',
            'Hildebrando não viu. A conta, porém, desceu de doze para onze.',
          ],
        ],
      },
      {
        text: [
          'Queridos cantores: no sábado, podem vir de chinelo, e uma garrafinha de água nunca fez mal. Seria ótimo se alguém arranjasse um ventilador. A terceira estrofe, quem quiser leva escrita na mão. No domingo, o maestro vai chamar ao palco quem esteve aqui na véspera, e mais ninguém.',
          source('Aviso escrito para este livro.'),
        ],
        q: 'Para cantar no domingo, o aviso torna obrigatório',
        right: [
          'ir ao ensaio',
          'Não há um “é preciso” no texto inteiro. A obrigação vem na última frase, bem-educada.',
        ],
        wrong: [
          ['levar água', '“Nunca fez mal” é conselho, e dos leves.'],
          ['conseguir um ventilador', '“Seria ótimo se” exprime um desejo.'],
          ['decorar a letra', 'A mão serve de partitura. É uma permissão.'],
        ],
      },
      {
        text: [
          'Sim, a banda vai tocar debaixo da minha janela outra vez. Infelizmente, a corneta continua com Breno. Reclamei em março. Reclamei em abril, por escrito. Em maio comprei cera para os ouvidos e mudei a hora do jantar. Junho é um mês curto, dizem.',
          source('Diário escrito para este livro.'),
        ],
        q: 'Diante da banda, quem escreve mostra hoje',
        right: [
          'resignação',
          'As reclamações ficaram para trás. Ela se adapta e espera que o mês passe.',
        ],
        wrong: [
          ['indignação', 'Era assim em março e em abril. Agora ela muda o jantar.'],
          ['alívio', 'A cera talvez ajude. O “infelizmente” continua ali.'],
          ['entusiasmo', 'O “sim” da abertura confirma a notícia, sem festa.'],
        ],
      },
      {
        q: 'Em “Infelizmente, todos são obrigados a devolver a fantasia”, as modalizações são, na ordem,',
        right: [
          'apreciativa e deôntica',
          'Primeiro o sentimento, com “infelizmente”. Depois a obrigação.',
        ],
        wrong: [
          [
            'deôntica e epistêmica',
            'A deôntica existe, e vem em segundo lugar. De certeza ou dúvida, nada.',
          ],
          [
            'epistêmica e apreciativa',
            '“Infelizmente” não mede a certeza. Diz o que a pessoa sente.',
          ],
          ['epistêmica e deôntica', 'A segunda está certa. A primeira palavra é um lamento.'],
        ],
      },
    ],
  },

  curiosities: [
    '“Oxalá”, que usamos para desejar alguma coisa, veio do árabe e queria dizer “se Deus quiser”. Modalizar também é pedir ajuda. 🌙',
    '“70% de chance de chuva” é um modalizador com número dentro. Quem faz a previsão está dizendo o tamanho da própria certeza. 🌦️',
    'Risque os modalizadores de um parágrafo seu e leia o que sobrou. Se nada mudou, eles estavam ali só para tomar sol. 🖍️',
  ],
});

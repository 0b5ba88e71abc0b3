/*
 * Builds the topic with id t3, about Brazil, its Spanish-speaking neighbours and MERCOSUL, as one
 * nested value handed to topic and exported as the default. Two local helpers turn short
 * positional data into picker items and word cards; the rest is written inline through the shared
 * writing functions. Everything is evaluated once, when the module loads, with inner calls
 * finishing before the outer one receives their results. The reading text comes first and the
 * later sections lean on it: activities, open questions and quiz reuse its facts, table and
 * glossed words, so a changed fact has to be followed through all of them.
 */
import {
  callout,
  cards,
  glossary,
  heading,
  list,
  picker,
  source,
  table,
  topic,
} from '#book/write.ts';
import { pairs, sentence, statements } from '../course.ts';
import { chipLab } from './labs.ts';
import { guessing } from './panels.ts';

/**
 * The array is read by position: capital, population, languages, border. Its type is a plain
 * string array, so swapped entries still compile; a missing capital or language throws at split,
 * while a missing population prints "undefined". Pass '12 milhões' bare, because the text adds
 * "cerca de" and "de habitantes". For Bolivia the preview cuts the capital at " (" to 'Sucre / La
 * Paz' and the languages at the first comma to 'espanhol'; 'espanhol e guarani' has no comma and
 * stays whole. Non-breaking spaces go in before the join, so a line can wrap only around the dots.
 * Inside map, fact shadows the parameter.
 */
const neighbour = (
  flag: string,
  title: string,
  [capital, people, languages, border]: readonly string[],
  fact: string,
) => ({
  flag,
  title,
  // The card has room for the first language.
  preview: [`🏛️ ${capital!.split(' (')[0]}`, `👥 ${people}`, `🗣️ ${languages!.split(',')[0]}`]
    .map((fact) => fact.replaceAll(' ', '\u00a0'))
    .join(' · '),
  text: [
    list(
      `**Capital:** ${capital}`,
      `**População:** cerca de ${people} de habitantes`,
      `**Língua(s):** ${languages}`,
      `**Fronteira:** ${border}`,
    ),
    `**Sabia que:** ${fact}`,
  ],
});
/**
 * The meaning is used twice, as the visible label and in quotes at the start of the spoken text,
 * so one edit changes both. For 'fiesta' the label is 'festa' and spoken becomes '"festa" em
 * português. O som de “é” muitas vezes vira “ie”.' The remark follows a full stop there, so it has
 * to read as a sentence of its own. The Spanish word goes only into title and is not part of
 * spoken. A meaning with a slash, such as 'olá/oi', is passed on unchanged in both places.
 */
const everyday = (title: string, meaning: string, remark: string) => ({
  title,
  label: meaning,
  text: remark,
  spoken: `"${meaning}" em português. ${remark}`,
});

/**
 * The helpers above are const arrows called while this argument is built, so they must stay above
 * it or loading throws. In the guessing items answer counts from zero: 1 in ['Peru', 'Bolívia',
 * 'Venezuela', 'Chile'] is Bolívia, so reordering options means changing answer. The third
 * argument of each sentence lists words absent from its Portuguese translation; keep it so when
 * editing either. The quiz key has ten letters from A to E, beside ten questions with one right
 * and four wrong options each; keep the lengths equal. One question cites the topic's table, so
 * the row for Venezuela must keep its status.
 */
export default topic({
  id: 't3',
  title: 'Brasil, Países Hispânicos e MERCOSUL',
  skills: ['c6', 'c2'],
  reading: [
    'Dona Rosa vai de Rio Branco a Cusco visitar a filha. Na [[frontera|Fronteira.]], em Assis Brasil, mostra só a carteira de identidade e segue viagem. Não precisou de passaporte porque os países da região fizeram um [[acuerdo|Acordo.]].',
    callout(
      'En la frontera',
      '—Buenas tardes, señora. ¿[[Adónde|Aonde.]] viaja?',
      '—A Cusco. Voy a visitar a mi hija.',
      '—¿Lleva pasaporte?',
      '—No, solo mi [[documento de identidad|Carteira de identidade.]].',
      '—Con eso [[basta|É suficiente.]]. ¿Cuánto tiempo se [[queda|Fica.]]?',
      '—[[Hasta|Até.]] que mi hija se [[canse|Se canse.]] de mí.',
    ),
    source('Diálogo escrito para este livro.'),
    'O Brasil toca quase toda a América do Sul: só o Chile e o Equador ficam de fora. Dos dez vizinhos, sete são **hispânicos**, isto é, de língua espanhola. **Latino-americanos** é um nome mais largo, que inclui o Brasil. **Ibéricos** são Portugal e Espanha; **andinos**, os países da cordilheira; **lusófonos**, os de língua portuguesa.',
    heading('Um bloco de vizinhos'),
    'Em 1991, Brasil, Argentina, Paraguai e Uruguai assinaram o Tratado de Assunção, para comprar e vender entre si com menos impostos. Nascia o **Mercado Comum do Sul**, o MERCOSUL. Em espanhol, sul é [[sur|Sul.]], e a sigla fica [[MERCOSUR|Mercado Común del Sur.]]. A sede fica em Montevidéu.',
    table(
      ['Situação', 'Quem', 'O que significa'],
      ['Fundador', 'Brasil, Argentina, Paraguai, Uruguai', 'Vota desde 1991'],
      ['Novo membro pleno', 'Bolívia', 'Entrou em 2024 e adota as regras aos poucos'],
      ['Associado', 'Peru, Chile, Colômbia e outros', 'Participa de acordos, sem voto'],
      ['Suspenso', 'Venezuela', 'Punida em 2017 por ruptura da ordem democrática'],
    ),
    'Com a entrada da Bolívia, o Acre passou a fazer fronteira com um membro pleno. Os acordos do bloco tratam de coisas diferentes:',
    list(
      '**Livre comércio**: mercadorias passam com menos imposto.',
      '**Livre trânsito**: o turista viaja só com a identidade.',
      '**Residência**: é mais simples morar e trabalhar no outro país.',
      '**Estudos**: os anos de escola feitos lá valem aqui.',
      '**Previdência**: entre os fundadores, o tempo de trabalho se soma para a aposentadoria.',
    ),
    callout(
      'Medicina em Cobija',
      'Muitos acreanos estudam em Cobija. Precisam de **matrícula** na universidade, de **residência** autorizada e de **espanhol** para as aulas. Os papéis brasileiros passam por **legalização**, que prova que são verdadeiros. Na volta, o diploma só vale depois da **revalidação**, com provas no Brasil.',
    ),
    heading('Parecido não é igual'),
    'Você lê [[La familia vive en la ciudad|A família vive na cidade.]] sem esforço porque as palavras são **cognatas**: têm a mesma origem e o mesmo sentido. Mas há **falsos amigos**, como [[oficina|Escritório. A oficina de carros é taller.]], que é escritório. Há palavras que trocam de **gênero**, como [[el viaje|A viagem.]], ou de **sílaba forte**, como [[policía|Polícia. A força cai no cí.]]. E há as que não lembram nada, como [[ventana|Janela.]].',
    'A gramática também se parece. Em [[Viajar es aprender|Viajar é aprender.]], o **infinitivo** faz papel de sujeito. Em [[El tratado fue firmado|O tratado foi assinado.]], *ser* com **particípio** forma a voz passiva. Já o **gerúndio** mostra a ação em curso: [[Estoy viajando|Estou viajando.]].',
    'E os costumes cruzam a fronteira sem documento: a saltenha boliviana nas lanchonetes do Acre, o mate que os gaúchos dividem com argentinos e uruguaios, a cúmbia colombiana nas rádios da Amazônia, o ceviche peruano, a arepa que os venezuelanos levaram a Roraima.',
  ],
  parts: [
    {
      title: '🤝 Vizinhos',
      reading: [
        picker('vizinhos', {
          title: 'Os sete vizinhos hispânicos',
          items: [
            neighbour(
              'ar',
              'Argentina',
              ['Buenos Aires', '47 milhões', 'espanhol', 'cerca de 1.260 km'],
              'é a maior parceira comercial do Brasil no bloco. Dividimos o gosto pelo churrasco e a rivalidade no futebol.',
            ),
            neighbour(
              'bo',
              'Bolívia',
              [
                'Sucre / La Paz (sede do governo)',
                '12 milhões',
                'espanhol, quéchua, aimará e outras',
                'passa pelo Acre!',
              ],
              'é membro pleno desde 2024 e vende gás natural ao Brasil. Cobija fica diante de Brasiléia e Epitaciolândia.',
            ),
            neighbour(
              'co',
              'Colômbia',
              ['Bogotá', '52 milhões', 'espanhol', 'cerca de 1.640 km'],
              'a terra de Shakira é um Estado associado e um dos países com mais espécies de aves.',
            ),
            neighbour(
              'pe',
              'Peru',
              ['Lima', '34 milhões', 'espanhol, quéchua, aimará', 'passa pelo Acre!'],
              'é um Estado associado. De Assis Brasil se cruza para Iñapari, e dali a estrada sobe até Cusco.',
            ),
            neighbour(
              'py',
              'Paraguai',
              ['Assunção', '7 milhões', 'espanhol e guarani', 'cerca de 1.365 km'],
              'o tratado que criou o bloco foi assinado na capital paraguaia. A usina de Itaipu pertence aos dois países.',
            ),
            neighbour(
              'uy',
              'Uruguai',
              ['Montevidéu', '3,5 milhões', 'espanhol', 'cerca de 1.070 km'],
              'ali se reúne o Parlamento do MERCOSUL. Muita gente anda na rua com a cuia de mate na mão.',
            ),
            neighbour(
              've',
              'Venezuela',
              ['Caracas', '28 milhões', 'espanhol', 'cerca de 2.200 km'],
              'o país do rio Orinoco tem muito petróleo e um pedaço da Amazônia. Foi suspenso do bloco.',
            ),
          ],
        }),
        heading('O MERCOSUL em números'),
        cards(
          { title: '1991', text: 'Tratado de Assunção' },
          { title: '5 membros', text: 'plenos em 2024: BRA, ARG, PAR, URU e BOL' },
          { title: '280 milhões', text: 'de habitantes, mais ou menos' },
          { title: '13 milhões', text: 'de km², arredondando' },
          { title: 'Entre as 10', text: 'maiores economias, se fosse um país só' },
          { title: '450 bilhões', text: 'de dólares em exportações, em 2024' },
        ),
        heading('Onde o espanhol vira trabalho'),
        cards(
          {
            icon: '📦',
            title: 'Comércio exterior',
            text: 'Alguém precisa negociar preços e preencher os papéis da carga.',
          },
          {
            icon: '🏥',
            title: 'Saúde na fronteira',
            text: 'A enfermeira tem de entender onde dói.',
          },
          {
            icon: '🏫',
            title: 'Educação',
            text: 'Há alunos bolivianos, peruanos e venezuelanos em nossas escolas.',
          },
          {
            icon: '🧳',
            title: 'Turismo e hotelaria',
            text: 'Guias e recepcionistas atendem quem desce dos Andes.',
          },
          {
            icon: '⚖️',
            title: 'Diplomacia e direito',
            text: 'Os tratados são escritos nas duas línguas.',
          },
          {
            icon: '📰',
            title: 'Jornalismo',
            text: 'Uma notícia da fronteira tem testemunhas em duas línguas.',
          },
          {
            icon: '💻',
            title: 'Tecnologia',
            text: 'Um aplicativo traduzido alcança um continente de clientes.',
          },
          {
            icon: '🌾',
            title: 'Agronegócio',
            text: 'Carne, milho e castanha do Acre têm compradores no Peru.',
          },
        ),
      ],
    },
    {
      title: '🔤 Palavras',
      reading: [
        heading('Para usar amanhã'),
        cards(
          everyday('amigo', 'amigo', 'O “o” final não soa como “u”.'),
          everyday('fiesta', 'festa', 'O som de “é” muitas vezes vira “ie”.'),
          everyday('ciudad', 'cidade', 'O final -dade vira -dad.'),
          everyday('casa', 'casa', 'O s soa como ss.'),
          everyday('música', 'música', 'Aqui também não há som de z.'),
          everyday('familia', 'família', 'Escreve-se sem acento.'),
          everyday('trabajo', 'trabalho', 'Nosso lh muitas vezes vira j.'),
          everyday('tiempo', 'tempo/clima', 'Serve ao relógio e ao céu.'),
          everyday('gracias', 'obrigado/obrigada', 'É igual para todos.'),
          everyday('hola', 'olá/oi', 'O h é mudo.'),
          everyday('bueno', 'bom', 'Também vale por “está bem”.'),
          everyday('agua', 'água', 'É feminina, mas se diz el agua.'),
        ),
        heading('Glossário'),
        glossary({
          MERCOSUR: 'MERCOSUL. É a sigla de [[Mercado Común del Sur|Mercado Comum do Sul.]].',
          'vecino, vecina': 'Vizinho, vizinha. *Perú es nuestro vecino*: o Peru é nosso vizinho.',
          frontera: 'Fronteira. *Cruzo la frontera*: atravesso a fronteira.',
          'libre comercio':
            'Livre comércio. Compra e venda entre países sem imposto de importação.',
          integración: 'Integração. É quando países passam a agir juntos.',
          acuerdo: 'Acordo. *Estoy de acuerdo*: eu concordo.',
          intercambio: 'Intercâmbio, troca. *Un intercambio de ideas*: uma troca de ideias.',
          'ciudadano, ciudadana':
            'Cidadão, cidadã. *Soy ciudadana brasileña*: sou cidadã brasileira.',
        }),
      ],
    },
  ],
  activities: [
    chipLab(
      't3',
      sentence(
        'Brasil tiene frontera con siete países de lengua española.',
        'O Brasil tem fronteira com sete países de língua espanhola.',
        'têm, teve, seis, sem',
        [
          'TENER',
          '“Tiene” é “tem”',
          'O verbo é irregular: tengo, tienes, tiene, tenemos, tenéis, tienen.',
          'Tengo trece años. (Tenho treze anos.)',
          'Tienen sed. (Eles têm sede.)',
        ],
      ),
      sentence(
        'El Mercosur fue fundado por cuatro países vecinos.',
        'O Mercosul foi fundado por quatro países vizinhos.',
        'fui, fundou, quarto, para',
        [
          'Voz passiva',
          '“Fue fundado” é “foi fundado”',
          'Junta-se ser ao particípio, que concorda com o sujeito.',
          'La ciudad fue fundada. (A cidade foi fundada.)',
          'Los libros fueron vendidos. (Os livros foram vendidos.)',
        ],
      ),
      sentence(
        'Los países vecinos de Acre hablan la lengua española.',
        'Os países vizinhos do Acre falam a língua espanhola.',
        'as, lá, fala, vizinhas',
        [
          'Artigos',
          'El, la, los, las',
          'São os nossos o, a, os, as. O plural de “el” é “los”.',
          'El río es ancho. (O rio é largo.)',
          'Los ríos son anchos. (Os rios são largos.)',
        ],
      ),
      sentence(
        'El mate es una bebida compartida por cuatro países.',
        'O mate é uma bebida compartilhada por quatro países.',
        'comprada, partida, um, quarenta',
        [
          'Particípio',
          '“Compartida” é “compartilhada”',
          'O particípio termina em -ado ou -ido e pode funcionar como adjetivo.',
          'La tienda está cerrada. (A loja está fechada.)',
          'Es un plato conocido. (É um prato conhecido.)',
        ],
      ),
      sentence(
        'Hablar español abre puertas en el mercado de trabajo.',
        'Falar espanhol abre portas no mercado de trabalho.',
        'falando, portos, fecha, ele',
        [
          'Infinitivo',
          'O verbo como sujeito',
          'O que abre portas? “Hablar español”. O infinitivo dá nome à ação.',
          'Leer es divertido. (Ler é divertido.)',
          'Nadar cansa. (Nadar cansa.)',
        ],
      ),
      sentence(
        'La integración regional beneficia a los ciudadanos del bloque.',
        'A integração regional beneficia os cidadãos do bloco.',
        'cidades, bloqueio, benefício, das',
        [
          'A pessoal',
          'Um “a” que não se traduz',
          'Quando o objeto do verbo é gente, o espanhol põe “a” antes dele.',
          'Veo a mi madre. (Vejo minha mãe.)',
          'Veo mi casa. (Vejo minha casa.)',
        ],
      ),
    ),
    pairs(
      't3',
      { symbol: '🌎', won: { dialog: 'Você encontrou todos os pares do MERCOSUL! ¡Muy bien!' } },
      {
        vecino: 'vizinho',
        acuerdo: 'acordo',
        ciudadano: 'cidadão',
        sur: 'sul',
        impuesto: 'imposto',
        trabajo: 'trabalho',
        oficina: 'escritório',
        firmar: 'assinar',
      },
    ),
    statements(
      't3',
      [
        'O Brasil faz fronteira com o Chile.',
        false,
        'Chile e Equador são os dois países sul-americanos que não tocam o Brasil.',
      ],
      [
        'O MERCOSUL foi criado por quatro países, em 1991.',
        true,
        'Brasil, Argentina, Paraguai e Uruguai assinaram o tratado.',
      ],
      [
        'Faltam acordos de residência entre o Brasil e seus vizinhos andinos.',
        false,
        'O acordo de residência do bloco vale para bolivianos e peruanos.',
      ],
      [
        'O Acre faz fronteira com dois países hispânicos.',
        true,
        'A Bolívia fica a sudeste; o Peru, ao sul e a oeste.',
      ],
      [
        'A Venezuela continuou votando no bloco depois de 2017.',
        false,
        'Naquele ano foi suspensa por ruptura da ordem democrática.',
      ],
      [
        'O mate é costume nos quatro países fundadores.',
        true,
        'No Paraguai também se toma gelado, com o nome de tereré.',
      ],
    ),
    guessing(
      't3',
      'Você acertou todos os países! Você conhece muito bem os vizinhos do Brasil. ¡Muy bien!',
      {
        title: '🕵️ Que país sou eu?',
        words: { label: 'Adivinhe {n}:' },
        items: [
          {
            text: '“Fundei o bloco e sou quem mais negocia com o Brasil dentro dele.”',
            options: ['Argentina', 'Uruguai', 'Colômbia', 'Paraguai'],
            answer: 0,
          },
          {
            text: '“Vendo gás ao Brasil e virei membro pleno em 2024.”',
            options: ['Peru', 'Bolívia', 'Venezuela', 'Chile'],
            answer: 1,
          },
          {
            text: '“Sou pequeno, mas o parlamento do bloco se reúne na minha capital.”',
            options: ['Uruguai', 'Paraguai', 'Equador', 'Bolívia'],
            answer: 0,
          },
          {
            text: '“Falo duas línguas no dia a dia, e o tratado de 1991 leva o nome da minha capital.”',
            options: ['Paraguai', 'Peru', 'Argentina', 'Uruguai'],
            answer: 0,
          },
          {
            text: '“Sou associado ao bloco, e você entra em mim por Iñapari.”',
            options: ['Colômbia', 'Peru', 'Chile', 'Bolívia'],
            answer: 1,
          },
          {
            text: '“Tenho dez vizinhos, e minha língua não é a de nenhum deles.”',
            options: ['Brasil', 'Argentina', 'Venezuela', 'Colômbia'],
            answer: 0,
          },
        ],
      },
    ),
  ],
  questions: [
    {
      ask: 'Por que o espanhol importa mais para um acreano do que para muitos outros brasileiros?',
      hint: 'Pense no que fica mais perto da sua casa: uma cidade boliviana, uma peruana ou Brasília. Quem você pode encontrar na rua?',
    },
    {
      ask: 'Onde o MERCOSUL aparece no dia a dia de uma família?',
      hint: 'Leia rótulos de farinha, alho ou azeitona e repare nas placas dos carros. Depois releia a lista de acordos.',
    },
    {
      ask: 'O que a entrada da Bolívia no bloco, em 2024, pode mudar no Acre?',
      hint: 'Escolha um personagem, como um caminhoneiro ou uma lojista. Lembre que as regras são adotadas aos poucos.',
    },
    {
      ask: 'Se já entendemos tanto espanhol escrito, para que estudá-lo?',
      hint: 'Ler uma placa e explicar uma dor ao médico são tarefas iguais? Use “oficina” como exemplo.',
    },
    {
      ask: 'O que é, para você, integração cultural entre dois povos?',
      hint: 'Parta de uma festa ou de uma comida. Diga o que cada lado ganha e o que quer conservar.',
    },
    {
      ask: 'Quais são as vantagens e as dificuldades de estudar medicina na Bolívia?',
      hint: 'Faça duas colunas. Considere custo, distância, língua, saudade e a revalidação do diploma.',
    },
    {
      ask: 'Que marcas da cultura hispânica há na sua vida, além das citadas no texto?',
      hint: 'Percorra um sábado seu: o que você come, ouve, assiste, e quem joga no seu time.',
    },
  ],
  curiosities: [
    'Perto de Assis Brasil, três países se encontram num mesmo ponto: Brasil, Peru e Bolívia.',
  ],
  quiz: {
    id: 'quizT3',
    key: 'DAEBCBAEDC',
    questions: [
      {
        q: 'Um ciclista quer conhecer um país de língua espanhola da América do Sul, mas descobre que não há como entrar nele direto do Brasil. Qual é o país?',
        right: ['Equador', 'Ele e o Chile não fazem fronteira conosco.'],
        wrong: [
          ['Suriname', 'É nosso vizinho, e fala neerlandês.'],
          ['Colômbia', 'Entra-se nela pelo Amazonas.'],
          ['Guiana', 'Faz fronteira com Roraima, e fala inglês.'],
          ['Uruguai', 'Fica colado ao Rio Grande do Sul.'],
        ],
      },
      {
        q: 'Uma turma vai encenar a fundação do MERCOSUL. Já tem os presidentes do Brasil, do país onde o tratado foi assinado e do país que hoje abriga a sede. De que capital vem o que falta?',
        right: ['Buenos Aires', 'Com Brasil, Paraguai e Uruguai em cena, falta a Argentina.'],
        wrong: [
          ['Assunção', 'O Paraguai já está lá: foi o anfitrião de 1991.'],
          ['Montevidéu', 'É a cidade da sede, e o Uruguai já foi escolhido.'],
          ['Sucre', 'A Bolívia só virou membro pleno em 2024.'],
          ['Caracas', 'A Venezuela não está entre os fundadores.'],
        ],
      },
      {
        text: [
          'Soy boliviana y vendo ropa de lana. En mayo entré en Brasil con mi documento de identidad, como siempre, y visité a mi hijo, que vive y estudia en Rio Branco. Él está muy bien. Lo malo fue la caja: llevaba cincuenta gorros para una tienda, y en la aduana pagué casi lo que iba a ganar.',
          source('Relato escrito para este livro.'),
        ],
        q: 'A Bolívia é membro pleno do MERCOSUL desde 2024. Que tipo de acordo do bloco pode resolver o problema da vendedora?',
        right: [
          'O de livre comércio',
          'Ele reduz o imposto sobre mercadorias, que na “aduana”, a alfândega, levou o lucro dela.',
        ],
        wrong: [
          [
            'O de livre trânsito',
            'Ela já viaja só com a identidade. Quem teve problema foi a caixa.',
          ],
          ['O de residência', 'Ele serve ao filho, que mora aqui e está bem.'],
          ['O de estudos', 'Trata dos anos de escola, e o filho já está estudando.'],
          ['O de previdência', 'Soma tempo de trabalho para a aposentadoria, de que ela não fala.'],
        ],
      },
      {
        text: [
          '—La sopa está exquisita —dice Rui, que es brasileño y ya conoce esa palabra.',
          '—Gracias, joven. ¿Le falta algo?',
          '—Un poco del sal, por favor.',
          'Doña Saturnina le pasa la sal, y toda la mesa sonríe.',
          '—Aquí la sal es una señora.',
          source('Cena escrita para este livro.'),
        ],
        q: 'Rui entende quase tudo, porque as duas línguas vêm do latim. Que diferença entre elas o fez tropeçar?',
        right: [
          'Uma troca de gênero',
          'Em espanhol se diz “la sal”. Por isso a dona da casa a chama de senhora.',
        ],
        wrong: [
          ['Um falso amigo', 'Seria “exquisita”, que quer dizer deliciosa. Essa ele já conhecia.'],
          ['Uma troca de sílaba forte', '“Sal” tem uma sílaba só, nas duas línguas.'],
          ['Uma palavra sem parentesco', '“Sal” é igual à nossa, e vem do mesmo latim.'],
          ['Uma letra com outro som', 'Ninguém sorriu da pronúncia dele, e sim do “del”.'],
        ],
      },
      {
        text: [
          'Hola, Zoila: las clases de medicina empiezan el lunes. La universidad de Cobija ya aceptó mi matrícula y mis papeles legalizados, y tengo permiso para vivir en Bolivia dos años. La profesora dice que mi español está listo. Yo sigo en el sofá de mi primo, con la maleta cerrada y los pies fuera. ¿Conoces a alguien que alquile un cuarto?',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'Para estudar medicina em Cobija, um brasileiro precisa cuidar de várias coisas. O que falta a quem escreve?',
        right: [
          'Um lugar para morar',
          '“Alquilar un cuarto” é alugar um quarto. Por enquanto, ele dorme num sofá.',
        ],
        wrong: [
          ['A vaga na universidade', 'A matrícula já foi aceita.'],
          [
            'A autorização de residência',
            'É o “permiso para vivir en Bolivia”. Ela deixa morar no país, mas não dá a casa.',
          ],
          ['A legalização dos papéis', 'Ela prova que são verdadeiros, e já foi feita.'],
          ['O espanhol para as aulas', 'A professora acha que ele está pronto.'],
        ],
      },
      {
        q: 'Um cartaz diz: “Brasil y sus vecinos hispánicos”. Que palavra serve para o Brasil, mas para nenhum desses vizinhos?',
        right: ['Lusófono', 'Quer dizer de língua portuguesa.'],
        wrong: [
          ['Hispânico', 'Serve aos vizinhos, que falam espanhol.'],
          ['Latino-americano', 'Vale para os dois lados da fronteira.'],
          ['Ibérico', 'O nome é de Portugal e da Espanha.'],
          ['Andino', 'A cordilheira não passa pelo Brasil.'],
        ],
      },
      {
        text: [
          'El sábado mi vecina brasileña nos invitó a su patio. Comimos canjica, los niños jugaron a la peteca y todos bailamos forró. ¡Qué lindo! El domingo había que pintar nuestra casa, en Cobija, y éramos solo dos. «Vamos a hacer un mutirão», dijo mi padre, y llamó a los amigos. Llegaron doce. Desde ese día lo decimos así, también en español.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Os costumes cruzam a fronteira sem documento. O que passou do Brasil para o dia a dia da família boliviana?',
        right: [
          'Uma palavra',
          '“Desde ese día lo decimos así”: “mutirão” entrou no espanhol da casa.',
        ],
        wrong: [
          ['Uma comida', 'A canjica ficou no quintal da vizinha, no sábado.'],
          ['Uma dança', 'Eles dançaram forró uma vez, e o texto não diz que continuaram.'],
          ['Uma brincadeira', 'As crianças jogaram peteca só naquela visita.'],
          ['Uma festa', 'Foram convidados para uma, mas não passaram a fazê-la em casa.'],
        ],
      },
      {
        q: 'Dona Rosa liga para a filha de dentro do ônibus, no instante em que ele entra no Peru. Complete: “Ahora mismo estoy ___ la frontera”.',
        right: ['cruzando', 'O gerúndio mostra a ação em curso.'],
        wrong: [
          ['cruzar', 'O infinitivo dá nome à ação: “cruzar es fácil”.'],
          ['cruzado', 'É particípio, como em “el río fue cruzado”.'],
          ['cruzada', 'Caberia na passiva: “la frontera fue cruzada”.'],
          ['cruzamos', 'Já é um verbo conjugado, e não se junta a “estoy”.'],
        ],
      },
      {
        q: 'Numa simulação de reunião do MERCOSUL, cada aluno recebe um crachá com a situação do seu país. Lia representa o governo de Caracas. Pela tabela do tópico, o que diz o crachá dela?',
        right: [
          'Membro suspenso',
          'A Venezuela foi punida em 2017, por ruptura da ordem democrática.',
        ],
        wrong: [
          ['Estado associado', 'Esse iria para quem representa Lima ou Bogotá.'],
          ['Membro fundador', 'São só os quatro que assinaram o tratado de 1991.'],
          ['Novo membro pleno', 'É o caso da Bolívia, desde 2024.'],
          ['País sem vínculo', 'A Venezuela chegou a entrar no bloco e a votar nele.'],
        ],
      },
      {
        q: 'Em Cobija, a sigla do nosso bloco aparece como MERCOSUR. Ela termina diferente por causa de uma palavra. O que essa palavra indica?',
        right: ['Uma direção', '“Sur” é sul: Mercado Común del Sur.'],
        wrong: [
          ['Um país', 'O final não vem de Uruguai nem de Suriname.'],
          ['Uma atividade', 'O comércio está em “Mercado”, igual nas duas línguas.'],
          ['Uma união', 'Essa ideia está em “Común”, no meio da sigla.'],
          ['Um idioma', 'Nenhuma língua é citada no nome do bloco.'],
        ],
      },
    ],
  },
});

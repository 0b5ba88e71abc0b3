// Prof. Velmo's sixty-one lines: what he says, and the curiosities of the box over each lesson.
import type { Phrases } from '#book/mascot/rules.ts';

/**
 * Thirty-one of the sixty-one lines are here and thirty are curiosities, so adding or removing one
 * also changes the count in the header. The type makes the compiler check the names of the groups.
 * The lines for right and wrong answers name no question and no answer, since they have to suit
 * any of them. Each offer in newContent ends by asking something, and the lines of gossip and
 * noGossip read as the two replies. The angry line says “Cinco vezes” in its own text, so it is
 * true only after five pokes.
 */
export const phrases: Phrases = {
  welcome: [
    '¡Bienvenidos! Puxe uma cadeira. A mesa é comprida, e ainda falta gente.',
    'Olá! Hoje tem espanhol fresco. Saiu do forno faz mil anos. 😄',
    '¡Pasa, pasa! Deixe a vergonha na porta. Ela sabe esperar.',
    'Cheguei cedo, sentei na cabeceira e já me pediram para lavar os pratos.',
  ],
  correct: [
    '¡Eso es! Até a panela bateu a tampa. 👏',
    '¡Muy bien! Eu ia dizer isso, mas você chegou antes.',
    '¡Bravo! Essa resposta merece a cadeira da janela.',
    '¡Qué puntería! Nem derramou a sopa.',
    '¡Acertaste! Vou contar para a mesa inteira. 🎉',
  ],
  wrong: [
    '¡Casi! A resposta era boa. A pergunta é que era outra.',
    'Ay. Essa opção tem cara de certa. Já me enganou também.',
    'Ainda não. Leia o motivo com calma: ele não morde.',
    '¡Ánimo! Errar em duas línguas é mais do que muita gente faz.',
    'Por pouco! Olhe de novo, sem pressa. A pressa comeu uma palavra.',
  ],
  click: [
    '¿Sí? Eu estava provando a sobremesa. Só para conferir a ortografia. 😏',
    'Cutucar o professor não está no cardápio.',
    'Ocupado! Estou ensinando o garfo a dizer “tenedor”.',
    'Já leu debaixo da mesa? Então o que faz aqui em cima?',
  ],
  angry: ['¡Basta! Cinco vezes! Vou comer com a diretora, que não me cutuca. 😤'],
  newContent: [
    'Psiu... ouvi uma coisa na cozinha. Quer saber? 👀',
    'Tenho uma fofoca com legenda em português. Conto?',
    'Chegue mais perto. Você guarda segredo em dois idiomas?',
    'Essa história veio de longe e não quer voltar calada. Posso?',
  ],
  gossip: [
    '🤫 Em Madri há um restaurante aberto desde 1725, o Botín. Continuo esperando a conta.',
    '🤫 A igreja da Sagrada Família, em Barcelona, começou a ser construída em 1882. Nunca mais reclamo do meu pedreiro.',
    '🤫 No lago Titicaca se navega a 3.800 metros de altura. É o único lugar onde enjoei de barco e de montanha ao mesmo tempo.',
    '🤫 Dom Quixote confundiu moinhos com gigantes. Eu confundi a merendeira com a diretora. Cada um com a sua aventura.',
    '🤫 Em espanhol, quem ri por escrito põe “jajaja”. Com “hahaha” ninguém ouve nada: o h é mudo.',
    '🤫 Os noivos têm “luna de miel”. Ninguém sabe me dizer quem lava o pote depois.',
    '🤫 “Tener pájaros en la cabeza” é viver sonhando. Os meus fizeram ninho na boina.',
  ],
  noGossip: ['Está bien. Vou contar para o saleiro. Ele é discreto. 😒'],
};

/** Three a lesson, one after the other. */
export const curiosities = {
  c01: [
    'Quando alguém espirra, muita gente diz “¡Salud!”. Na Espanha também se ouve “¡Jesús!”. O espirro é o mesmo.',
    'Na Bulgária, balançar a cabeça de um lado para o outro costuma querer dizer sim. Leve isso na mala e não peça nada só com a cabeça.',
    'No México, “ahorita” pode ser já, daqui a pouco ou nunca. O relógio não ajuda. O sorriso de quem disse, às vezes.',
  ],
  c02: [
    'Arroba era uma medida de peso séculos antes do e-mail. Em espanhol o @ se chama assim também: mensagem pesada.',
    'O ponto de interrogação de cabeça para baixo foi recomendado pela Academia Espanhola em 1754. No chat, muita gente já o deixou dormindo.',
    'Na Espanha, “ratón” é o bicho e também o mouse. Em muitos países da América, o do computador se chama “mouse”, e o bicho ficou sozinho.',
  ],
  c03: [
    'A bandeira do Paraguai é diferente de cada lado. Quem a pendura na parede tem de escolher.',
    'Em Buñol, na Espanha, milhares de pessoas passam uma manhã de agosto jogando tomates umas nas outras. A festa se chama Tomatina. O molho ninguém aproveita.',
    'A Bolívia pôs na Constituição de 2009 um segundo pano: a wiphala, toda de quadradinhos coloridos. Ela fica ao lado da bandeira de três cores.',
  ],
  c04: [
    '“El dinosaurio”, de Augusto Monterroso, é um conto de sete palavras. Há quem tenha escrito teses inteiras sobre ele.',
    'Gabriela Mistral se chamava Lucila Godoy. O outro nome ela mesma escolheu, para assinar os versos.',
    'A chilena Violeta Parra cantava, pintava e bordava histórias em panos. Em 1964, eles foram expostos num museu do palácio do Louvre, em Paris.',
  ],
  c05: [
    'O beija-flor desenhado no deserto de Nazca, no Peru, tem quase cem metros. Quem o fez não tinha avião para conferir.',
    'No Acre também há desenhos enormes no chão: os geoglifos, valas em forma de círculos e quadrados. Muitos só apareceram quando a mata caiu.',
    'O vermelho de muitos mantos e quadros antigos vem de um inseto, a cochonilha, que mora no cacto. O santo está vestido de bichinho.',
  ],
  c06: [
    '“La papa” é a batata. “El papa” é o Papa. Um artigo separa a panela do Vaticano.',
    'Expulsos da Espanha em 1492, muitos judeus levaram a língua com eles. Ela se chama ladino ou judeu-espanhol, e ainda há quem a fale.',
    '“Canoa” foi uma das primeiras palavras que os espanhóis aprenderam na América. Fez sentido: estavam a pé, dentro d’água.',
  ],
  c07: [
    'Quem almoçou há uma hora costuma dizer “he comido” em Madri e “comí” em Buenos Aires. A fome passou nos dois lugares.',
    '“Anteanoche” é a noite de anteontem. O espanhol tem palavra até para quem demora a pedir desculpas.',
    'Nos contos, o passado corre com “entró, abrió, gritó”. Se tudo isso vier junto, não entre você.',
  ],
  c08: [
    'Uma batata andina é tão cheia de voltas que o nome dela, em quéchua, fala em fazer a nora chorar. Experimente descascar.',
    'Em Cuba, arroz com feijão-preto se chama “moros y cristianos”. Brigaram durante séculos, e acabaram no mesmo prato.',
    'Na Espanha, “tortilla” é uma omelete, em geral com batata. No México, é um disco fino de milho. Confira antes de pedir duas.',
  ],
  c09: [
    'A família cresce pelo fim: cuchara, cucharita, cucharón. O último serve a sopa e se acha muito importante.',
    '“Media naranja” é meia laranja e também o amor da vida de alguém. Cuidado com o que põe na geladeira.',
    '“La sartén” é a frigideira, no feminino. Mas em alguns países ela atende por “el sartén”, e frita igual.',
  ],
  c10: [
    'Em espanhol, “sobremesa” não se come. É a conversa que fica à mesa depois que os pratos vão embora.',
    'Na Espanha, o “menú del día” costuma trazer primeiro prato, segundo e sobremesa por um preço só. A carta é a lista comprida, para quem tem tempo.',
    '“¡Buen provecho!” se diz a quem come, até a desconhecidos de outra mesa. Responda “gracias”, de boca vazia.',
  ],
};

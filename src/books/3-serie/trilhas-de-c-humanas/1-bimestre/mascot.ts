/** What Prof. Velmo says on board. */
export const phrases = {
  welcome: [
    'Boas-vindas a bordo! O diário está na mesa, e a caneta, amarrada. 🚤',
    'O Prof. Velmo trouxe mapa, bússola e pão com ovo. Um dos três já acabou.',
    'Próxima parada: a Amazônia que não cabe no cartão-postal. 🌿',
    'Pode subir! Este barco é movido a perguntas. 🧭',
  ],
  newContent: ['Quer saber uma curiosidade sobre esse tópico? 🌿'],
  gossip: [
    'Em 2008, o Acre adiantou os relógios em uma hora. Em 2010, o povo votou para desfazer. Em 2013, desfez-se. 🕰️',
    'Igarapé vem do tupi e quer dizer caminho de canoa. 🛶',
    'Perto de Manaus, as águas do Negro e do Solimões correm lado a lado por quilômetros sem se misturar.',
    'O poraquê não puxa tomada nenhuma e dá choques de até 860 volts. ⚡',
    'Perto de um quinto da água doce que os rios levam ao mar sai pela boca do Amazonas. 🌊',
    'A flor da vitória-régia abre branca numa noite e, na seguinte, aparece rosada. 🌸',
    'O peixe-boi da Amazônia é o único que passa a vida inteira em água doce.',
    'A cúpula do Teatro Amazonas tem cerca de 36 mil peças coloridas. Alguém contou. 🎭',
    'Poucos rios grandes do mundo dão tantas voltas quanto o Purus. Ele não tem pressa nenhuma.',
    'Em 1639, Pedro Teixeira voltou de Quito a Belém pelo rio. A viagem inteira levou dois anos. 🗺️',
  ],
  noGossip: [
    'Tudo bem. Conto para as capivaras. 😑',
    'Então fica no porão, ao lado da farinha.',
    'Remarei em silêncio. Por três minutos.',
  ],
  correct: [
    'Atracou de primeira! ⚓',
    'Essa vai para o diário de bordo, com letra caprichada. 📓',
    'Ouviu a buzina? É o rio inteiro comemorando. 🚤',
    'Você leu a correnteza direitinho! 🌿',
  ],
  wrong: [
    'Essa resposta encalhou na areia. Um empurrão, e ela volta a boiar.',
    'Parecia terra firme. Era capim boiando. 🌱',
    'O mapa estava de cabeça para baixo. Acontece com os melhores mapas. 🗺️',
    'Deu remanso: girou, girou e parou no mesmo lugar. 🌀',
  ],
  angry: [
    'Ei! Eu não sou o botão de partida! 😠',
    'Mais um cutucão, e conto a minha viagem de ônibus até Fortaleza. Inteira.',
    'Quem balança o barco descasca a macaxeira! 😠',
  ],
};

/*
 * Builds the lesson that guides a group from choosing one central message to presenting it to
 * younger pupils, again as a single literal passed to topic at load time. The reading sets the
 * requirements in working order: message, format, accessible language, script and roles. The
 * checklist then turns them into items to tick, so a requirement changed in the reading usually
 * has a counterpart to change there. Unlike a lesson that ends in a test, this call passes neither
 * questions nor a quiz, and the checklist is its sole activity.
 */
import { callout, checklist, heading, steps, table, topic } from '#book/write.ts';

/**
 * The minutes in steps must add up to the limit stated earlier in the reading: 1 for the opening,
 * 5 for the middle, 3 for participation and 1 for the close make 10, the 'até dez minutos'
 * promised to the group, so lengthening one step means shortening another. In the checklist, the
 * instruction tells pupils that their marks stay on the device, which goes together with keep:
 * true; change the two together. The names in braces, {ticked} and {total}, are placeholders
 * inside the Portuguese text and must keep their spelling when it is reworded. With three of the
 * eight items ticked, the line is meant to read 3 de 8.
 */
export default topic({
  id: 't10',
  title: 'Preparar o projeto final',
  skills: ['LGGOA3C3', 'LGGOA4C2'],

  reading: [
    'Imagine vinte crianças de nove anos sentadas no chão, olhando para você. Elas não sabem o que é “discriminação estrutural”, mas sabem muito bem o que é ser o último escolhido para o time. O seu projeto começa nessa segunda frase.',
    'Em grupo, vocês vão transformar um tema do bimestre em uma apresentação de até dez minutos para alunos mais novos. Isso é **mediação cultural**: construir a ponte entre um conhecimento e um público.',
    heading('Uma mensagem só'),
    'Escrevam a **mensagem central** em uma frase. “Internet” é apenas um assunto. “Antes de repassar, pergunte quem disse” é uma mensagem: a criança pode levá-la para casa. Tudo o que não ajudar essa frase sai do roteiro, mesmo que tenha dado trabalho.',
    'Depois escolham o **formato**. Uma cena de teatro-fórum serve para testar atitudes. Uma HQ gigante conta uma história. Uma campanha ensina um hábito. Um ensaio de fotos ou desenhos faz olhar de novo para um lugar conhecido. Papel, voz e corpo bastam para qualquer um deles.',
    heading('Traduzir sem empobrecer'),
    'A **linguagem acessível** usa frases curtas, palavras conhecidas e um exemplo para cada ideia. Não é voz de bebê.',
    table(
      ['No livro', 'Para as crianças'],
      [
        'A pegada digital é persistente.',
        'Foto enviada é como pena no vento: não dá para juntar de volta.',
      ],
      ['Pratique a escuta ativa.', 'Antes de responder, conte ao amigo o que você entendeu.'],
      ['Regule suas emoções.', 'Ficou bravo? Cheire a flor e sopre a vela.'],
    ),
    heading('O roteiro e os papéis'),
    steps(
      'Gancho, um minuto: uma pergunta ou uma cena que desperte a curiosidade.',
      'Miolo, cinco minutos: a história ou a demonstração.',
      'Participação, três minutos: o público experimenta.',
      'Fecho, um minuto: a mensagem, dita por todos.',
    ),
    'Nem todo mundo precisa estar em cena. Alguém escreve, alguém desenha, alguém marca o tempo, alguém recebe o público. No ensaio, lembrem que o corpo fala, como no Tema 05: pés firmes, olhar na plateia e voz que chegue à última fila. Se houver foto ou história de uma pessoa real, peçam o consentimento dela.',
    callout(
      'O teste do primo',
      'Apresentem antes para uma criança de casa e peçam que ela conte o que entendeu. O que ela disser é a mensagem que vocês realmente passaram.',
    ),
  ],

  activities: [
    checklist('checklist-t10', {
      title: 'Antes de apresentar',
      instruction: 'As marcas ficam guardadas neste aparelho.',
      keep: true,
      praised: true,
      items: [
        'Escolhemos o **formato** da apresentação.',
        'Definimos a **mensagem central** em uma frase.',
        'Escrevemos o **roteiro** em linguagem acessível.',
        'Ligamos o trabalho a um **tema do bimestre**.',
        '**Ensaiamos** do começo ao fim, marcando o tempo.',
        'Temos o **consentimento** de quem aparece.',
        'Cada integrante tem o seu **papel**.',
        'Estamos prontos para a **roda de avaliação** depois da apresentação.',
      ],
      words: {
        count: '📌 {ticked} de {total} itens concluídos.',
        done: '🎉 Checklist completo! Vocês estão prontos para apresentar.',
      },
    }),
  ],

  curiosities: [
    'Voz, corpo, imagem e escuta: o bimestre inteiro cabe em dez minutos. Só não precisa entrar todo de uma vez.',
    'Criança é a banca mais sincera que existe. Se a palavra for difícil, ela avisa olhando para o teto.',
    'Lembra do Tema 05? O público lê a sua postura antes de ouvir o seu bom-dia.',
    'Releia a primeira resposta que você escreveu neste bimestre. Se der vontade de melhorar, é sinal de que aprendeu.',
  ],
});

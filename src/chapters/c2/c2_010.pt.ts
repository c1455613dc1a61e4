/*
 * Carries the Portuguese wording of conversation c2_010, with narration and speech under npc and
 * the player's choices under pc. Speaker names, voice clips and score changes stay in c2_010.ts,
 * so a change of wording here cannot alter the course of the scene. The numbers tie the two
 * together: pc 16 asks about using the knife, its link goes to npc 30, and 30 returns to 29, where
 * the paths from pc 14 and 15 also arrive. To check a line in context, follow the links there,
 * since neighbours in this listing may belong to different branches.
 */
import type { Translation } from '../words';
import type { c2_010 } from './c2_010';

/**
 * Gender ties entries together. Npc 24 hands over "a faca", and pc 16 ("a use") and npc 28
 * ("dela") point back to it with feminine forms, so another noun for the knife may mean changing
 * all three. The player's character speaks as a woman, hence "Obrigada" in pc 15 and
 * "apresentadas" in pc 14. Npc 23 starts with "Mais nada" because pc 10 ends in "E a seguir?", and
 * would make no sense if that question were reworded alone. Pc 22 must work after npc 31 and also
 * after 37, since both offer it.
 */
export default {
  npc: {
    // The title card
    1: ['...'],

    // Daylight
    3: ['Do outro lado do portão bateu-me na cara a luz do dia. Entrei nela de olhos fechados.'],
    5: ['Quando voltei a ver, havia árvores, e por trás delas nenhuma parede. Dei por mim à procura de uma.'],
    4: ['Não é uma maravilha, esta vossa floresta? Tanto ar, e ainda ninguém o respirou!'],

    // The knife
    6: ['Rose sorriu-me, pegou-me no pulso e espetou-me uma faca no braço.'],
    10: ['Tinha entrado até ao cabo. Quando ela a puxou, o sangue veio atrás.'],
    11: ['Tapei o buraco com a outra mão e senti lá dentro o coração a bater.'],
    9: ['Desculpa!'],
    8: ['Continuava a sorrir. Limpou a lâmina a uma folha e guardou-a na bainha que trazia às costas.'],
    7: ['Tinha de ver, riqueza. Contaram-me que saras num instante, e eu nunca acredito em nada sem ir espreitar.'],

    // It closes
    12: ['Mas não se consegue. Podia passar a manhã inteira a tentar. É isso que tu tens de bom.'],
    13: ['Mostra! Depressa, senão perdemos o melhor.'],
    22: ['Tirou-me os dedos da ferida, um a um.'],
    21: ['Ai, olha para isto. Olha como isto fecha! E sem ligadura nenhuma.'],
    20: ['Já não sangrava. No sítio do buraco havia um risco cor-de-rosa, e até esse foi desaparecendo.'],

    // A present
    23: ['Mais nada, riqueza. Eu só queria ter a certeza de que eras tu. Podiam ter-me dado uma ruiva qualquer.'],
    24: ['Toma, fica com a faca. É para o caminho. Vocês já se conhecem.'],
    28: ['Vais precisar dela, riqueza. Para onde vamos há feras, e tu não podes ficar ali parada a sarar.'],

    // Why they need her
    29: ['Agora temos mesmo de ir. Todos os dias morre gente naquele acampamento, e nós aqui na conversa.'],
    32: ['Ai, tu também não! Não se ouve outra coisa. Os feridos, os mantimentos, os feridos.'],
    33: ['E tudo por uns lobos, riqueza, e eu já andei em guerras com gente, e com música, e com umas ceias tão boas no fim!'],

    // The Council
    31: ['Ah, e vais conhecer dois amigos meus, do Conselho de Scarcewall. Cavaleiros! Não estás em pulgas?'],
    36: ['São as pessoas em quem o Lorde Mace confia. Somos tão poucos que cabemos todos a uma mesa.'],
    37: ['E defendemo-nos sempre uns aos outros. Por isso trata-os com respeito. Eles reparam.'],

    // Gossip
    39: ['Mas o comandante já tu conheces. É o Mark! O acampamento inteiro diz que eras noiva dele. É verdade?'],
    41: ['Só ao pé dos recrutas, coitado. São tantos enterros, e aquilo distrai-o.'],
    42: ['Eu já vi o teu Mark, sabes? A armadura é muito bonita.'],
    46: ['O que eu para aqui tagarelo, e eles lá em baixo em guerra, e tu ainda nem viste as tendas, por isso anda, riqueza!'],
    45: ['...'],
    43: ['Nunca digas isso diante do Conselho. Metade deles casou por dinheiro, e não pode ouvir falar nisso.'],
    40: ['O Sir Jarlan e o Sir Brash. São uns amores, os dois. Vais ouvi-los antes de os ver.'],
    38: ['Ai, que doçura. Quem me dera lá estar para ver.'],
    34: ['Os worgs mordem-te, e tu tornas a levantar-te. O meu senhor lembrou-se disso ao pequeno-almoço. Ficou tão contente!'],
    35: ['Então, então. Alguns até são simpáticos. Um ou dois.'],
    30: ['<strong>Tu</strong> é que devias ter medo de mim, riqueza. Ganhei duas vezes a Taça dos Cavaleiros, e nem era cavaleiro.'],
    25: ['Nunca mais, prometo. Já viste como ficou a camisa?'],
    26: ['Eu só queria ter a certeza de que eras tu. Podiam ter-me dado uma ruiva qualquer.'],
    27: ['Não fazes, faz-se sozinho. Ainda há mais uns quantos assim, mas nunca deixam ninguém chegar tão perto.'],
    14: ['A ferida a fechar-se! Dizem que em ti um buraco destes não é pior do que uma farpa.'],
    15: ['E sou. Nunca faria isto a alguém a quem doesse muito tempo.'],
    18: ['Quis bater-lhe, uma vez e outra, e o braço dela chegava sempre primeiro.'],
    19: ['A faca ficou na bainha. Com uma mão defendia-se de mim, com a outra segurava a capa para não a sujar.'],
    17: ['Pára lá com isso. Ainda abres a ferida outra vez, e depois ficamos aqui à espera.'],
    16: ['Recuei até ela já não me alcançar e encostei o braço ao peito.'],
    2: ['...'],
  },

  pc: {
    // Daylight
    0: 'É bonita. Em Scarcewall não têm?',
    1: 'Porquê? Já queimaram as vossas todas?',
    2: '<em>[Respirar fundo.]</em>',

    // The title card
    3: 'Aaah!',

    // Daylight
    4: 'Raios! Estás doida?',
    5: 'Eu só perguntei pelas vossas florestas!',

    // The knife
    6: 'Quiseste matar-me!',
    7: 'Ver o quê? O que é que há para ver?',
    8: 'E eu que te julgava simpática.',
    9: '<em>[Atirar-me a ela, mesmo sem armas.]</em>',

    // It closes
    10: 'Primeiro a cabeça, agora o braço. E a seguir?',

    // The knife
    11: 'Nunca mais faças isso.',

    // It closes
    12: 'Mas... como é que eu faço isto?',
    13: 'Preferia não lhe tocar.',

    // A present
    14: 'Já. Fomos apresentadas.',
    15: 'Obrigada. Acho eu.',
    16: 'Não tens medo que eu a use contra ti?',

    // Why they need her
    17: 'Morre gente, e tu falas assim?',
    18: 'E como é que eu hei-de impedir isso?',
    19: 'O que é que vocês todos querem de mim?',

    // It closes
    20: 'Posso ajudá-los a morrer mais depressa.',
    21: 'O que é o Conselho de Scarcewall?',
    22: 'Que venham. Há meses que só vejo o carcereiro.',

    // The Council
    23: 'Que amigos são esses?',

    // A present
    24: 'Não. Amigas de Scarcewall, já me chega uma.',

    // The Council
    25: 'Trato-os como me apetecer.',

    // Gossip
    26: 'É o Mark que manda lá? E ainda se gaba de mim?',
    27: 'Tinha futuro. Foi por isso que disse que sim.',
    28: 'Não. Não é verdade.',

    // A present
    29: '...',
  },

} satisfies Translation<typeof c2_010>;

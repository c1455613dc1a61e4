/*
 * Supplies the Portuguese wording for conversation c5_011, as lists of strings under npc and
 * single strings under pc. The numbers are the link to the conversation, so a line must keep its
 * number even if its wording changes completely. Both imports are type-only and vanish when the
 * code is built, so loading this text doesn't load the conversation.
 */
import type { Translation } from '../words';
import type { c5_011 } from './c5_011';

/**
 * JavaScript lists whole-number keys in ascending order however they are written, so the jumps
 * from 2 to 6 or 5 to 20 have no effect at run time. Npc 9 and 12 hold the same text under two
 * numbers, so a change to one usually belongs in the other too. Some wording is shared between the
 * two sides: pc 2 says "travar" and npc 4 picks it up with "Travá-lo?". In npc 11 the "no" of
 * "tem-no" agrees with "coração" and the "la" of "fechá-la" with "mão", so swapping either noun
 * breaks the sentence.
 */
export default {
  npc: {
    0: ['Dás-me o pulso? Continua a bater. Só que agora é ele quem decide por quanto tempo, e até onde podes ir.'],
    1: ['Ele escutou-o dia e noite. É <strong>horrível</strong>, Bright. O meu, nunca ninguém o quis ouvir.'],
    2: ['Acalmou. Estás a falar a sério! Queres fazer as pazes com ele, mesmo agora?'],
    6: ['Já tem o que queria. Escusa de te mentir mais. Talvez agora seja sincero.'],
    7: ['Tenhamos esperança. A minha mestra nunca me deixava tê-la. Dizia que estraga as medições.'],
    5: ['Se pudéssemos ser todos amigos! És uma valente, Bright. E eu conheci um demonspawn! Quis jogar um jogo comigo!'],
    20: ['Foi tão bem-educado comigo. Suponho que se é sempre assim com quem segura a porta.'],
    19: ['A minha mestra não é assim. Zanga-se com toda a gente. Mas ao menos ouve-se chegar.'],
    18: ['Chamou-me, antes de virmos, e eu não respondi. Até hoje respondi sempre. Temos de voltar pelas celas, e depois—'],
    17: ['Os dedos de Ari fecharam-se no meu pulso. Passou uma corrente de ar, como quando alguém abre a porta da rua.'],
    16: ['...'],
    15: ['O portal! Está a acordar! Mas eu não lhe toquei!'],
    14: ['Do outro lado mexeu-se um vulto. Podia ser uma pessoa, ou podiam ser duas.'],
    8: ['Tem cuidado. Não o digas em voz alta. Eu nem sequer o pensava com muita força.'],
    9: ['Mas isto ainda pode acabar bem. Às vezes acaba. Já li sobre isso.'],
    3: ['E se ele não te deixar? Lutavas com ele? Não respondas, que eu sinto. Não, responde.'],
    11: ['Tem cuidado, por favor. Ele tem-no na mão. Bastava-lhe fechá-la.'],
    12: ['Mas isto ainda pode acabar bem. Às vezes acaba. Já li sobre isso.'],
    10: ['Não sei. Acho que primeiro lhe pedia desculpa.'],
    4: ['Travá-lo? Queres dizer que lutavas com ele? Não admira que isto bata tão depressa.'],
  },

  pc: {
    0: 'Continuo a fiar-me nele. Havemos de fazer as pazes.',
    1: 'Vou para onde eu quiser. Com coração ou sem ele.',
    2: 'Aquilo é doença. Alguém tem de o travar.',
    3: 'Tem o meu coração. Por isso obedeço-lhe.',
    4: 'Quando lhe passar. Preferia tê-lo por aliado.',
    5: 'Que remédio. E tenho saudades daquele idiota.',
    6: 'Já vi sangue que chegue. Prefiro conversar.',
    7: 'Oxalá se engasgue. Mas por agora faço o que ele diz.',
    8: 'Não. Falava com ele. Ele adora falar.',
    9: 'Só se ele for parvo ao ponto de me obrigar.',
    10: 'Lutava. E <strong>tu</strong> não, se o coração fosse teu?',
    11: 'Se o cobarde não tivesse fugido, eu já tinha começado.',
    12: 'Só se não houver outra maneira.',
  },
} satisfies Translation<typeof c5_011>;

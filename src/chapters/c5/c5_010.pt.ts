/*
 * Gives the Portuguese text of `c5_010`, keyed by the same `npc` and `pc` numbers. `satisfies`
 * checks the object against the type derived from that conversation without widening the type of
 * the export, so a mismatch shows up when compiling rather than in play.
 */
import type { Translation } from '../words';
import type { c5_010 } from './c5_010';

/**
 * Bright and Ari are both feminine here, as "às duas", "sozinha" and "Obrigada" show, and they say
 * "tu" to each other; new lines must agree. Choice 8 leads to `npc` 12, where "Sim" accepts the
 * insult, so the two belong together.
 */
export default {
  npc: {
    1: ['Numa coisa Raze tinha razão. Atrás de mim estava uma bruxa.'],
    3: ['Ari veio encostar o ouvido à porta, ao lado do meu. Agora era só uma porta.'],
    2: ['Mas ele veio cá por tua causa. Gostava tanto de ti! Porque é que havia de...'],
    4: ['Eu sei que queres. Mas ainda não, por favor. Ele tem o teu coração, e basta-lhe uma agulha.'],
    5: ['Perdoa-me, Bright. Queria levar-te ao teu coração, e quem lá levei foi ele.'],
    13: ['De um lado estava a minha mestra, e do outro estava ele, e já não sobrava chão onde pôr os pés.'],
    9: ['Eu também te roubei. Mas não te deixo sozinha a esta porta.'],
    11: ['Sei ler onze alfabetos, Bright, e não fui capaz de abrir uma porta.'],
    12: ['Sim. É o que a minha mestra também diz.'],
    6: ['Deve ter as suas razões. Podias perguntar-lhas. Só que... talvez não com essas palavras.'],
    7: ['Ele tinha muito medo de que o deixasses. E agora deu-te uma razão para isso.'],
    8: ['Também <strong>eu</strong> acho. Sei o que ela lhe queria fazer. Fui eu que passei tudo a limpo.'],
  },

  pc: {
    0: 'Vai pagar por isto. Eu trato disso.',
    1: 'Mas que bicho é que mordeu àquele bode?',
    2: 'Ele acha que eu o traía. Eu.',
    3: 'Antes o tenha ele do que a Rivera.',
    4: '...',
    5: 'Enganou-nos às duas. A culpa não é tua, nem minha.',
    6: 'De cada vez que me fio em alguém, roubam-me! De cada vez!',
    7: 'Fizeste-o por bem. Obrigada, Ari.',
    8: 'Bela ajuda me saíste, sua inútil.',
  },
} satisfies Translation<typeof c5_010>;

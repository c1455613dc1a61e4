/*
 * Supplies the Italian words for c3_010, keyed by the same npc and pc numbers as the conversation
 * itself. An npc entry is an array of text or an anagram pair, while a pc entry is one plain
 * string, as in the source. What leads to what is decided by the links in c3_010, so a line here
 * has to fit each entry that can come before it. The satisfies check compares the table with the
 * type of c3_010 and adds nothing at run time.
 */
import type { Translation } from '../words';
import type { c3_010 } from './c3_010';

/**
 * The five things to explore (8 to 12) can be read in any order: each returns to entry 5 until all
 * five counters are above zero, and then 13 follows. So none of them may lean on another. 15 does
 * come straight after 11, which lets 'Nessuna' agree with 'catene'. Italian also shows gender
 * where English has only 'alone': the narrator is 'sola', Raze is 'solo', in 17 and 20 alike. In
 * 33 both halves of the pair have the same thirteen letters, and 26 must go on speaking the first
 * half.
 */
export default {
  npc: {
    // The title card

    // The cage
    1: ['Non russava più nessuno. Aprii gli occhi, e non cambiò niente.'],
    4: ['Poi il buio prese forma, un pezzo alla volta.'],
    2: ['Mi ero sdraiata vicino a qualcuno. Da quella parte adesso avevo freddo.'],
    6: ["C'erano teschi, e ossa. E sbarre, da ogni lato."],
    8: ["Dentro la gabbia c'era una nebbia scura, e fuori anche."],
    14: ['Tesi la mano, e la nebbia me la inghiottì fino al polso.'],

    // Somebody speaks
    13: ['<em>Sente kur...</em>'],
    18: { anagram: ['sente kur', 'kestrune'] },
    16: ['Kestrune! Tu mi senti! Ma non mi ascolti!'],
    20: ["Non puoi aiutarmi. Non è colpa tua. Sei sola. Fa freddo. Sono solo anch'io."],
    19: ['Ci guardano. Da dietro le sbarre. Non viene nessuno.'],
    24: ['Lo conoscevo. Mi aveva tenuta per mano quando ero morta. Era Raze.'],
    23: ['Un dolore mi scese lungo il collo. Tre vite, aveva detto la donna che piange. Una era la sua?'],
    22: ["L'ultima volta ero venuta senza corpo. Guardai giù, e stavolta l'avevo portato."],
    21: ["Era un po' cresciuto, e gli avevano allungato le catene, come si fa con un orlo."],

    // The child
    25: ["Fa male. Non c'è altro."],
    26: ['<em>...forme stellate...</em>'],
    33: { anagram: ['forme stellate', 'fallo smettere'] },
    31: ["Dov'è la mia mamma? Perché fa così male? <strong>Perché?</strong>"],

    // The signs
    34: ['Ci provo. Ci provo.'],
    35: ['Guarda. I segni. Li vedi?'],
    42: ["Splendevano nel buio: un impiccato, un tentacolo, un occhio, un corno, una fiamma. Lettere così non le conoscevo."],
    41: ["Tienili a mente! Se no è morta per niente!"],
    40: ['...'],
    36: ['Ricordati quello che vedi! Tutto!'],
    37: ["L'ombra. Ride."],
    38: ['Allora perché la sento ancora cantare?'],
    32: ["Dov'è la mia mamma? Perché fa così male? <strong>Perché?</strong>"],
    28: ['Quelli a cui piace. Quando fa male a me, loro mangiano.'],
    27: ['Prima. Dopo. Fa male in tutti e due.'],
    29: ['Le mie dita gli passarono attraverso il braccio. Era nebbia, densa e fredda.'],
    30: ['Dove sei? Non ti sento. Fa solo male.'],
    17: ["Sei sola. Fa freddo. Sono solo anch'io."],
    9: ["Il pavimento era coperto di ossa. O lì c'erano stati altri, o volevano che lo pensassi."],
    10: ["C'erano tre teschi, uno accanto all'altro, e sembrava che gli facessi pena."],
    11: ['Dal soffitto pendevano catene, e altre catene spuntavano dal pavimento, come se le sbarre non bastassero.'],
    15: ['Nessuna mi teneva. Eppure riuscivo appena ad alzare il braccio.'],
    12: ["Non c'era una porta. C'erano solo sbarre, così vecchie che la ruggine era colata e si era seccata."],
    3: ["Degli altri non c'era nessuno a fissarmi. Ne fui contenta, il tempo di un respiro."],
    7: ['Avevo una compagnia nuova: teschi e sbarre.'],
  },

  pc: {
    // Somebody speaks
    0: 'Raze? Che succede?',

    // The title card
    1: 'Chi ci guarda?',

    // Somebody speaks
    2: 'Questo è il passato?',
    3: '<em>[Provare a toccarlo.]</em>',

    // The cage
    4: "Ssh. Sta' calmo.",
    5: 'Dimmi che cosa devo fare.',
    6: 'Chi è che ti fa male?',

    // The child
    7: 'La tua mamma è morta.',
  },

} satisfies Translation<typeof c3_010>;

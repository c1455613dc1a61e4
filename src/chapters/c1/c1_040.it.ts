/*
 * Gives the basement conversation its Italian text, keyed by the same numbers as c1_040. A step
 * there keeps its links, tests, voices and actions, and this object contributes just the sentence
 * under the matching number, in npc for narration and Ari, in pc for what Bright may answer. Since
 * the links decide the sequence, neighbours in the list are often alternatives and not successive
 * lines: 12 and 18 are two endings of the quarrel over the sheet, and 31 and 32 two thoughts about
 * Ari's lead.
 */
import type { Translation } from '../words';
import type { c1_040 } from './c1_040';

export default {
  npc: {
    0: ['Scendendo contavo i gradini, casomai mi toccasse risalirli di corsa.'],
    1: ['...'],
    3: ['L\'unico passaggio era sbarrato da una luce che ronzava come una cosa viva.'],
    4: ['Radici, polveri, cose con troppe zampe, tutto in vasi, e sui vasi sempre la stessa scrittura minuta.'],
    7: ['In mezzo c\'erano libri di alchimia. Nei margini la stessa mano aveva scritto: no. No. No. Forse.'],
    5: ['Le pentole erano tutte lustre, e nella più grande ci stavo io.'],

    // The recipe
    6: ['Ari non si guardò intorno. Andò dritta a uno scaffale e prese un foglio.'],
    8: ['Arrivai fino a <em>carne guasta</em>. Poi Ari girò il foglio dall\'altra parte.'],
    9: ['No. Lo legge chi arriva prima. Ma posso dirti che cos\'è.'],
    10: ['Una ricetta. Un antidoto alla carne guasta. Orchid ne venderà una dozzina di boccette al giorno.'],
    11: ['E qui c\'è scritto che quella luce, là in fondo, non lascia passare nessuno senza una boccetta piena.'],
    15: ['Lascia perdere. Faresti meglio a stare lontana da questa casa.'],
    18: ['Resti lo stesso? Peggio per te. Io da sola faccio prima.'],
    13: ['Ce l\'avevo in mano io, quello.'],
    14: ['Tienilo, lo so a memoria. Tanto la luce là in fondo non vuole un foglio. Vuole una boccetta piena.'],
    12: ['Prova pure. Non andrai lontano.'],
    17: ['Poi però il foglio me lo diede.'],
    16: ['Assenzio, carbone, miele di palude. Con meno di così mia madre aveva messo in tavola una cena.'],

    // Ari brews
    20: ['Ari era già agli scaffali. Prendeva i vasi senza nemmeno leggere le etichette.'],
    19: ['Non avevo ancora acceso il fuoco che lei già tappava la boccetta. Dentro brillava una roba marrone.'],
    24: ['Era quasi arrivata alla luce, quando si voltò verso di me.'],
    23: ['E invece sì. Ti prego, non costringermi a farti male.'],
    21: ['Alzò le spalle. Avevo visto gente fare più storie per un uovo sodo.'],
    22: ['Ti sto facendo un favore. Se tutto va bene, non saprai mai quale.'],
    26: ['Aprì la bocca e la richiuse.'],
    27: ['Ari alzò la boccetta e passò. Dietro di lei la luce riprese a ronzare.'],
    25: ['...'],

    // Alone with a pot
    30: ['Restammo io e una pentola. Con una pentola io sapevo fare la zuppa.'],
    28: ['La ricetta Ari l\'aveva lasciata. Era difficile anche così, ma almeno era intera.'],
    29: ['Ero venuta per stare a un banco e contare spiccioli. Ma la luce non voleva spiccioli.'],
    35: ['Per Ari era un pomeriggio come un altro. I miei stavano finendo l\'orzo.'],
    34: ['«Non dovevo illudermi», dissi alla pentola.'],
    33: ['La prima pozione si bruciò. La seconda la rovesciai. La terza era davvero una zuppa.'],
    31: ['Ari ormai doveva essere lontana. Mi vidi a quarant\'anni, nello stesso vicolo, con lo stesso vestito.'],
    32: ['Ari ormai doveva essere lontana. A cena mia madre avrebbe detto un\'altra volta che non aveva fame.'],
    36: ['La quarta brillava, più o meno come quella di Ari. La imbottigliai con le mani che tremavano.'],
    38: ['La luce ronzava. Le andai incontro con la boccetta tesa davanti a me, finché il ronzio non smise.'],
  },
  pc: {
    0: "<em>[Correre a leggere anch'io.]</em>",
    1: 'Che hai trovato?',
    2: '...',
    3: '<em>[Strapparle il foglio di mano.]</em>',
    4: 'Me lo leggi?',
    5: 'Che c\'è, lo leggono solo le ricche?',
    6: 'Mi passi il foglio, quando hai finito?',
    7: 'So cucinare. Che ci vorrà mai?',
    8: 'Grazie, ma a casa aspettano che vinca io.',
    9: 'Ecco perché sei sola. Chi verrebbe con te?',
    10: '...',
    11: '<em>[Correre agli scaffali. E leggere le etichette.]</em>',
    12: 'Con quella boccetta non te ne vai!',
    13: 'Di già? Io ho solo un cucchiaio!',
    14: 'Con favori così, ti resta qualche amica?',
    15: 'Dillo ai miei. Stanno morendo di fame.',
    16: '...',
  },
} satisfies Translation<typeof c1_040>;

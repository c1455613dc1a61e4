import type { Translation } from '../words';
import type { c1_040 } from './c1_040';

export default {
  npc: {
    0: ['Ari scese per prima. Io, dietro, contavo i gradini, casomai mi toccasse risalirli di corsa.'],
    1: ['...'],
    3: ["L'unica strada era sbarrata da una luce, e la luce canticchiava una canzone che non conoscevo."],
    4: ["Radici, polveri, cose con troppe zampe. Ogni vaso diceva che cos'era. Nessuno diceva a che serviva."],
    7: ["In mezzo c'erano libri di alchimia. Uno reggeva uno scaffale. Un lavoro così lo sapevo fare anch'io."],
    5: ['Pentole, pulite e vuote. Per un momento mi sentii a casa.'],

    // The recipe
    6: ['Ari non si guardò intorno. Andò dritta a uno scaffale e prese un foglio.'],
    8: ['Era la scrittura di Orchid. Diceva che cosa fare, e Ari teneva il foglio in modo che lo leggesse solo lei.'],
    9: ['Non ho motivo di nasconderlo. Tu non sei una minaccia.'],
    10: ['È la ricetta di un antidoto. Orchid ne vende una dozzina di boccette al giorno.'],
    11: ['Se ne hai con te una boccetta, quella luce ti lascia passare. Altrimenti resti qui.'],
    15: ['Non è necessario che ti disturbi. Faresti meglio a stare lontana da questa casa.'],
    18: ['Non andrai lontano.'],
    13: ['Lo stavo leggendo!'],
    14: ['Non importa. Lo so a memoria.'],
    12: ['Prova pure. Non andrai lontano.'],
    17: ['Poi mi passò il foglio. A quanto pareva non le serviva.'],
    16: ["Assenzio, carbone, miele di palude. E l'impronta di un pollice, blu. Quella era mia."],

    // Ari brews
    20: ['Ari era già agli scaffali. Prendeva i vasi senza leggere che cosa fossero.'],
    19: ["Io avevo appena trovato un cucchiaio, e lei già tappava la boccetta. Dentro c'era roba marrone che brillava."],
    24: ['Era quasi arrivata alla luce, quando si voltò ancora una volta verso di me.'],
    23: ['E invece sì. Ti prego, non costringermi a combattere con te.'],
    21: ['Alzò le spalle. Avevo visto gente farla più lunga per un uovo.'],
    22: ['Ti sto facendo un favore. Se tutto va bene, non saprai mai quale.'],
    26: ['Andò davanti alla luce e le mostrò la boccetta.'],
    27: ['La luce si fece da parte, come facevano tutti davanti a un mantello così. Poi si richiuse.'],
    25: ['...'],

    // Alone with a pot
    30: ['Restammo io e una pentola. In pentola io sapevo fare la zuppa. Senza cipolle.'],
    28: ["La ricetta Ari l'aveva lasciata lì. Era difficile anche con quella, ma almeno non l'aveva strappata."],
    29: ["A Orchid serviva una che vendesse le pozioni. Perché dovevo farle? E quella lì dove l'aveva imparato?"],
    35: ["Per lei era un passatempo. A casa mia stavano finendo l'orzo."],
    34: ['Chiesi alla pentola che cosa mi fossi messa in testa. Non voleva saperne di bollire.'],
    33: ['La prima pozione si bruciò. La seconda la rovesciai. La terza diventò marrone, e un bel pezzo dopo brillò.'],
    31: ["Lei ormai era lontana. Mi vidi a quarant'anni, nello stesso vicolo, con lo stesso vestito."],
    32: ["Lei ormai era lontana. A cena mia madre avrebbe detto un'altra volta che non aveva fame."],
    36: ['Alla fine somigliava alla sua, più o meno. Ci misi il tappo prima che cambiasse idea.'],
    38: ['Poi la tenni davanti a me e andai avanti. La luce smise di canticchiare.'],
  },
  pc: {
    0: "<em>[Correre a leggere anch'io.]</em>",
    1: "Che cos'è?",
    2: '...',
    3: '<em>[Strapparle il foglio di mano.]</em>',
    4: "Che cosa c'è scritto?",
    5: 'Fammi indovinare: lo leggono solo le ricche.',
    6: "Posso leggere anch'io?",
    7: 'E va bene. Facciamo una pozione.',
    8: 'Grazie, ma ci provo lo stesso.',
    9: 'Ficcati i consigli nel cappuccio, smorfiosa.',
    10: '...',
    11: '<em>[Correre a cercare i miei ingredienti.]</em>',
    12: 'Con quella boccetta non te ne vai!',
    13: 'Hai già finito?',
    14: 'Crepa, presuntuosa che non sei altro.',
    15: 'Dillo ai miei. Stanno morendo di fame.',
    16: '...',
  },
} satisfies Translation<typeof c1_040>;

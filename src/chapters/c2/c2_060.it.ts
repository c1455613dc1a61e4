/*
 * Supplies the Italian wording for the conversation in c2_060.ts, under the same npc and pc
 * numbers. Only text is held here: speakers, voices, images, conditions and the links that choose
 * the next line stay in that conversation, so the number is the one tie between a sentence and its
 * place in the scene. An npc entry is an array with a single string, a pc entry a bare string.
 * Both imports are types and vanish at run time, so this module does not itself load the
 * conversation. The satisfies clause at the end checks the object against that conversation's
 * type.
 */
import type { Translation } from '../words';
import type { c2_060 } from './c2_060';

/**
 * Source order carries no meaning, since JavaScript lists integer keys in ascending order; follow
 * the links before rewording, because a line can have several lead-ins. Npc 4 links to 2 under
 * PoisonedMark > 0 and to 3 without a condition; 2 goes on through 7 and 3 through 8, and both
 * meet at 6, which must read on from either. Likewise 49 has to answer both Tunes in 50 and Jasper
 * in 57. The narrator is a woman, hence "decapitata" and "scoperta". She says "tu" to Brash, while
 * Jasper uses the formal "voi" ("la vostra faccia"), so keep the two apart.
 */
export default {
  npc: {
    // North
    0: ['...'],
    1: ['Prendemmo verso nord. Mi avevano decapitata per aver ucciso una strega, e adesso mi mandavano a ucciderne una.'],
    5: ['Poi il bosco si fece rado, e restarono i cespugli. Brash era contento: dietro un cespuglio un worg non ci sta.'],
    4: ['Tunes li teneva sotto tiro lo stesso, un cespuglio alla volta.'],
    2: ["Jasper sorvegliava gli alberi con gli occhi bagnati. Gli altri due camminavano come ogni giorno, e io ci provavo."],
    7: ['Brash diceva di conoscere la strada. Jasper taceva. Tunes diceva che più a nord c\'era una torre di vedetta.'],
    6: ["Nessuno aveva voglia di parlare, e così sentii spezzarsi dei rametti dietro di noi, due volte. «Tasso», disse Brash."],
    12: ['...'],

    // Tunes asks
    11: ['Tunes si voltò verso di me. Sembrava che non dormisse da primavera.'],
    10: ['La ragazza demone è turbata.'],
    9: ['Che cosa rode la sua anima nera?'],
    14: ["Tieniti i tuoi demoni, svitato! Le fanno già abbastanza paura gli alberi."],
    20: ['Il cavaliere delle tenebre prende le parti della ragazza demone. Tunes si domanda perché.'],
    19: ['Sei cieco, stronzo? Sono vestito di <strong>bianco</strong>!'],
    18: ['Tunes andò avanti, ben lontano da noi. Ragazza demone. Sapeva qualcosa, o parlava così a tutti?'],
    17: ['...'],

    // Jasper asks
    16: ["Dopo un po' Jasper rallentò e si mise a camminare accanto a me."],
    23: ["È da quest'estate che volevo chiederti una cosa, solo che non c'è mai stato... be', non c'eri tu, ecco."],
    21: ['Prima Orchid, e dicevano che eri tu, e adesso Mark, e ha solo tossito, ha tossito e ha continuato a mangiare, e poi...'],
    27: ['Non è stato uno dei nostri, li conosco tutti, gli volevano bene, quindi resta solo... cioè, io non dico niente, signore.'],
    24: ['Non sei sempre tanto gentile, se posso dirlo, non che mi dispiaccia, ma da lì ad ammazzare qualcuno ce ne corre.'],
    28: ['E allora ho pensato di chiederlo a te, anche se non sei obbligata, ma che cosa è successo, la notte che è morta Orchid?'],
    29: ['Guardala. Se l\'ha uccisa lei, è stato a forza di abbracci.'],

    // A hug, perhaps
    30: ['Quindi non sei stata tu. È questo che stai dicendo?'],
    31: ['Io le credo, signore, cioè, le ho sempre creduto!'],
    42: ["Le streghe si ammazzano, anche quelle utili. Lord Mace ne ha fatta giustiziare una che l'aveva servito bene. La sua."],
    45: ["Su quella se ne sentono tante, signore, non che io ascolti, ma di belle non ce n'è neanche una."],
    44: ['Tu non sai niente, ragazzo. La vecchia Alonda era furba. Tutto qui. Vicino a Rivera era un agnellino.'],
    43: ['Sono parassiti, quasi tutte. Meglio tutte morte che stare lì a scegliere.'],

    // She was executed
    47: ['Ti hanno giustiziata? Proprio... giustiziata?'],
    48: ['Ma non sai tenere la bocca chiusa? E tu, ragazzo, non hai sentito niente. È un ordine.'],
    46: ['...'],
    53: ['No. Lo dicevano, ma poi Mark ha detto che arrivavi, e ho pensato... Bright. Ti hanno tagliato la <em>testa</em>?'],
    54: ['Adesso lo sapete. Ha un dono. È per questo che è con noi.'],
    52: ["Tunes l'ha sempre saputo."],
    51: ["È vero, me l'avevi detto, e io ti ho riso in faccia, scusami."],
    50: ['Non fa niente. Meglio badare alle belve, adesso. A quelle di fuori.'],

    // Alone with Sir Brash
    49: ['Bravo. Andate avanti, tu e quel matto, e guardate che c\'è.'],
    66: ['Sì, signore.'],
    65: ['...'],
    64: ['I due andarono avanti. Se a Scarcewall uccidevano le streghe, perché i worg di Rivera venivano a Feline?'],
    63: ['Brash si voltò verso di me. Doveva guardare parecchio in giù.'],
    62: ['Mi avevano detto che i ragazzi quassù ti conoscevano appena. E il primo che mi porto è un vecchio amico.'],
    61: ['Per forza. In un buco come Feline si conoscono tutti.'],
    67: ['Vengono per il sangue. La faccia non se la ricorda nessuno.'],
    68: ['Marmotta ti ha mollata appena la cosa scottava, quel verme. E tu l\'hai ripagato. In zuppa.'],
    73: ['Sei stata stupida a metterti con un codardo così. Ma la vendetta mi piace, e tu ne avevi diritto.'],
    74: ['Io prendo le tue parti, e tu discuti. Tieni a freno la lingua.'],
    75: ['Avevo fretta, tutto qui.'],
    76: ["Fa lo stesso. Quello la primavera non l'avrebbe vista."],
    77: ['Attenta.'],
    70: ['E quindi il prossimo è lui? Voglio proprio vedere come te ne liberi.'],
    71: ['E adesso ci prova lui.'],
    72: ["Che? Ah! Be', perché no?"],
    56: ['No, signore, non è giusto! Orchid guariva la gente. Anche la vostra, che veniva da lei ogni giorno.'],
    60: ['Di una guaritrice non ho mai avuto bisogno.'],
    59: ['Ma... la vostra faccia, signore.'],
    58: ["Che cos'ha la mia faccia?"],
    57: ["Niente, signore, credo che sia meglio tenere d'occhio il sentiero."],

    // Who needs a healer?
    55: ['Ma...!'],

    // Witches
    40: ['Il motivo non conta. Senza un colpevole, la folla va a prendersi il signore. Così lui le ha dato te.'],
    41: ['Se non sei stata tu, peggio per te.'],
    39: ['Brash alzò le spalle. Come processo, era già più lungo di quello che mi aveva fatto Feline.'],
    32: ['Perché no? Vieni qua.'],
    33: ['Aprì le braccia, e la faccia rimase com\'era. Sembrava un cane da guardia che ti invita a entrare.'],
    37: ["Mi fece male. O non l'aveva mai abbracciato nessuno, o l'idea era quella."],
    38: ['Come assassina non vali niente.'],
    36: ["Ci mise un po' a lasciarmi andare. Aveva una mano sulla mia vita e l'altra nei miei capelli."],
    35: ["Signore, io sono sicuro, be', quasi sicuro, no, sicurissimo, che Orchid non l'ha uccisa lei!"],
    34: ['Allora l\'abbraccio te lo tengo da parte. Per stanotte.'],
    25: ["Sei sempre stata la più buona di Feline, be', con me sì, e non capisco come potessero crederci, proprio non lo capisco."],
    26: ['Non ho mai capito se ti stavo simpatico, non che tu dovessi, ma a Orchid volevi bene, bastava vedervi insieme.'],
    22: ["Dicevano che Orchid l'avevi uccisa tu, e io ero quassù, quando l'ho saputo, e ho pensato, no, è un'altra, per forza."],
    13: ['Sono amiche sue?'],
    15: ['Un altro demone, forse?'],
    3: ['Brash diceva di conoscere la strada. Mi chiesi da quando.'],
    8: ['Jasper e Tunes non erano così sicuri. Una volta erano arrivati a una torre di vedetta, e più in là mai.'],
  },

  pc: {
    // Tunes asks
    0: 'Tu. Mi tocca camminare con te tutto il giorno.',

    // North
    1: 'Credo che ci seguano delle belve.',

    // Tunes asks
    2: 'Credo che là dietro si nasconda qualcuno.',
    3: 'Niente. Ho uno stivale che stringe.',

    // North
    4: 'La mia <em>anima nera</em>?',
    5: "Quando l'ho lasciata stava bene. Altro non posso dire.",
    6: 'Non l\'ha uccisa nessuno. Ma chi mi crederebbe?',
    7: 'Mi hai scoperta. Ne vuoi uno anche tu? Attento alle mie costole.',

    // A hug, perhaps
    8: 'Era buona con tutti. Non le avrei mai fatto del male.',

    // Tunes asks
    9: 'E perché avrei dovuto farlo?',
    10: 'Grazie, Jasper. Finora mi credeva solo mia madre.',

    // North
    11: "Sono un'assassina pazza. Un motivo non mi serve.",
    12: 'Per favore, lasciamo stare. Lei è morta, e io ci ho quasi rimesso la testa.',

    // Witches
    13: '<em>[Abbracciarlo lo stesso.]</em>',
    14: '<em>[Abbracciarlo.]</em> Dovresti avere più paura di morire.',
    15: 'No. L\'ultimo me lo ricordo ancora.',

    // Tunes asks
    16: 'Non dovremmo tenere gli occhi aperti, qui?',
    17: 'Come puoi dirlo? A me hanno tagliato la testa, per <strong>una</strong> strega morta!',
    18: 'Orchid non era un parassita.',
    19: 'Le streghe sono davvero così?',
    20: '<em>[Non dire niente.]</em>',

    // She was executed
    21: "Perché, tu non c'eri? C'erano tutti gli altri.",
    22: 'Credevo che lo sapessi.',

    // Jasper asks
    23: 'Sono sopravvissuta, come vedi. E <strong>lui</strong> vuole il bis.',

    // Alone with Sir Brash
    24: 'A Feline mi conoscono tutti. Sono venuti alla mia esecuzione.',
    25: 'Era il migliore amico di Mark.',
    26: 'È amico dell\'uomo che dovevo sposare.',

    // Jasper asks
    27: 'Allora preferisco vivere a Scarcewall. Con te.',
    28: 'Non se lo meritava.',
    29: 'Grazie di avermi coperta.',

    // Alone with Sir Brash
    30: "Non so perché l'ho fatto.",

    // A hug, perhaps
    31: "Sta' zitto.",
  },

} satisfies Translation<typeof c2_060>;

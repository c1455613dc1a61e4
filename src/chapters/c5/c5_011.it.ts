/*
 * Provides the Italian lines of `c5_011` under the conversation's own numbers. `npc` entries are
 * arrays, here with one string apiece, and `pc` entries are single strings. Most belong to Ari,
 * but 17 names her in the third person and is narration, so its "mi" is Bright.
 */
import type { Translation } from '../words';
import type { c5_011 } from './c5_011';

/**
 * "Polso" means both wrist and pulse, and the text uses both: Ari asks for it in `npc` 0, and it
 * races in 4. The masculine "calmato" in 2 agrees with it. In 11, "chiuderla" refers to the hand,
 * which is feminine, so the ending must not be matched to the heart. `npc` 9 and 12 repeat one
 * sentence and should be edited together. Double quotes let the many apostrophes stand without
 * escaping; a line moved to single quotes would need a backslash before each one.
 */
export default {
  npc: {
    0: ["Mi dai il polso? Batte ancora. Solo che adesso decide lui per quanto tempo, e fin dove puoi arrivare."],
    1: ["Lui l'avrà ascoltato giorno e notte. È <strong>orribile</strong>, Bright. Il mio non l'ha mai voluto sentire nessuno."],
    2: ["Si è calmato. Dici sul serio! Vuoi fare pace con lui, anche adesso?"],
    6: ['Ha avuto quello che voleva. Non ha più bisogno di mentirti. Forse adesso sarà sincero.'],
    7: ['Allora speriamo bene. La mia signora non lo permetteva mai. Diceva che falsa le misure.'],
    5: ['Se potessimo essere tutti amici! Sei così coraggiosa, Bright. E io ho conosciuto un demonspawn! Voleva giocare con me!'],
    20: ["Con me era così gentile. Immagino che lo si sia, con chi tiene aperta la porta."],
    19: ['La mia signora non è così. Litiga con tutti. Però la si sente sempre arrivare.'],
    18: ["Prima che venissimo qui mi ha chiamata, e non ho risposto. Rispondevo sempre. Dobbiamo ripassare dalle celle, e poi—"],
    17: ["Le dita di Ari mi si chiusero sul polso. Per la casa passò qualcosa, come la corrente quando si apre il portone."],
    16: ['...'],
    15: ["Il portale! Si sta svegliando! Ma io non l'ho toccato!"],
    14: ["Dall'altra parte si mosse qualcosa. Poteva essere una persona sola, o due."],
    8: ["Allora sta' attenta. Non dirlo ad alta voce. Io non lo penserei nemmeno con troppa chiarezza."],
    9: ["Ma può ancora finire bene. Ogni tanto succede. L'ho letto."],
    3: ["E se non te lo permette? Ti batteresti con lui? Non rispondere, lo sento. No, rispondi."],
    11: ["Ti prego, sta' attenta. Ce l'ha in mano. Gli basterebbe chiuderla."],
    12: ["Ma può ancora finire bene. Ogni tanto succede. L'ho letto."],
    10: ['Non lo so. Credo che prima gli chiederei scusa.'],
    4: ["Fermarlo? Vuoi dire batterti con lui? Ecco perché il polso ti corre così."],
  },

  pc: {
    0: 'Io mi fido ancora di lui. Si aggiusterà tutto.',
    1: 'Io vado dove mi pare. Col cuore o senza.',
    2: 'È malato. Qualcuno deve fermarlo.',
    3: 'Ha il mio cuore. Quindi gli ubbidirò.',
    4: 'Quando sarà tornato in sé. Lo vorrei come alleato.',
    5: 'Che altro posso fare? E poi mi manca, quello scemo.',
    6: 'Ho visto abbastanza sangue. Preferisco parlare.',
    7: 'Che si strozzi. Ma per adesso faccio come dice.',
    8: 'No. Gli parlerei. Parlare gli piace.',
    9: 'Solo se è così stupido da costringermi.',
    10: 'Sì. E <strong>tu</strong> no, se il cuore fosse tuo?',
    11: 'Se quel vigliacco non fosse scappato, avrei già cominciato.',
    12: "Solo se non c'è altro modo.",
  },
} satisfies Translation<typeof c5_011>;

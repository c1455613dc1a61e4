/*
 * Gives the bathroom scene its European Portuguese text, with narration and Rose's speech under
 * npc and the player's thoughts under pc. An npc entry is an array and a pc entry a bare string,
 * the same shapes c1_140 uses for its own text. Speaker, voice, pictures and links are set only in
 * c1_140, so a line here cannot show who says it: 10, 23 and 22 are Rose's, and the narrator
 * speaks around them. Both imports are type-only and disappear when compiled, leaving one exported
 * object.
 */
import type { Translation } from '../words';
import type { c1_140 } from './c1_140';

/**
 * Several entries must work on more than one route. The mirror lines from 5 on play either because
 * the player looked at the mirror or as the last stop before Rose speaks in 10, so they cannot
 * assume what else was seen. 40 and 42 both describe the cover; a playthrough meets one or the
 * other, and both lead to the opened book in 41. 49 and 50 are heard only after choice 7, since 8
 * goes straight to 48, so nothing later may depend on them. Entries of three dots are wordless
 * beats, and they keep their ids because c1_140 links through them.
 */
export default {
  npc: {
    // The strange room
    0: ['Era uma sala para demónios, cheia de correntes. Rose chamava-lhe quarto de banho.'],
    2: ['Dali viam-se mais celas, todas vazias, e uma delas tinha cama.'],
    3: ['Um corredor acabava num portão de ferro, com uma risca de luz do dia por baixo.'],
    4: ['Alguém me tinha enchido uma banheira. Era comprida e estreita, e tinha seis pegas.'],
    6: ['Na prateleira estava um livro. Quis logo ficar com ele, mas Rose estava a ver, por isso admirei a prateleira.'],
    7: ['Na parede só havia um par de grilhetas, e servia a uma criança.'],
    8: ['Lá estava a armadura, e por baixo roupa lavada. Não sabia que se podia amar uma camisa.'],
    9: ['De duas correntes pendia uma trave cheia de espigões. À mãe dava jeito, para estender a roupa.'],
    12: ['As pontas brilhavam, como se tivessem vindo do ferreiro nessa manhã.'],
    11: ['No meio, o chão descia para um ralo. Alguém tinha pensado em tudo.'],

    // The mirror
    5: ['A um canto havia um espelho partido. Mostrava-me a parede atrás de mim, com os ganchos e as tenazes.'],
    19: ['Dei um passo para o lado e procurei o demónio. Só lá estava uma rapariga.'],
    18: ['...'],
    17: ['Havia meses que os meus dedos conheciam a cicatriz. Não me tinham dito que era preta.'],
    16: ['Dava a volta toda, como a racha da nossa chávena boa. Eu também só tinha sido colada uma vez.'],
    15: ['Uma gola havia de a tapar. Experimentei com as mãos, e foram precisas as duas.'],
    13: ['...'],
    14: ['...'],

    // The coffin
    10: ['Para a banheira, riqueza! Dantes era um caixão. Mas é a única coisa aqui que não verte, e tu cheiras um bocadinho.'],
    23: ['A armadura é para depois. Era minha, e deu-me sempre sorte! Menos uma vez.'],
    22: ['Eu espero lá fora, ao portão! Só há um, não nos desencontramos.'],
    20: ['Foi pelo corredor fora, para a luz do dia, e eu despi-me para o caixão.'],
    21: ['Esperei até deixar de lhe ouvir os passos, e despi-me para o caixão.'],
    24: ['A água estava fria, e eu disse em voz alta que era uma maravilha.'],
    26: ['Debaixo de água voltou-me o gosto a mel. Havia em mim um bocado de demónio. Orchid tinha ficado a ver-me comer.'],
    25: ['O menino do lume tinha-me chamado kestrune. Vim à tona lavada, e continuava a ser daquelas a quem pregam a porta.'],
    36: ['...'],

    // The armour
    37: ['Fiquei lá dentro até acreditar nisso, e até ter as mãos outra vez azuis, agora sem tinta. Depois peguei na armadura.'],
    35: ['Era couro velho, do bom, e pesava menos do que o vestido da mãe.'],
    34: ['Tinha sido feita para alguém rápido, e remendada uma vez, entre os ombros.'],
    33: ['Debaixo do cinto estava qualquer coisa presa.'],
    32: ['Caiu um frasquinho e saltou na pedra. Não se tinha partido. Apanhei-o.'],
    31: ['Não se esconde xarope para a tosse num cinto.'],
    30: ['Tirei a rolha. Não cheirava a nada. Orchid tinha um frasco assim, fechado à chave: veneno.'],
    27: ['Lembrei-me de umas pessoas com cara de sede.'],
    28: ['Rose, tão aflita por causa das escadas, e este tempo todo tinha aquilo.'],
    29: ['O veneno era claro como água. Num copo, ninguém dava por ele.'],

    // The book
    38: ['Depois vi uma coisa melhor.'],
    39: ['O livro continuava na prateleira, e Rose já não estava a ver.'],
    42: ['Era velho, e da capa olhava para mim uma cabeça de demónio.'],
    40: ['Numa prateleira cheia de pó havia um livro com uma cabeça de demónio na capa.'],
    43: ['...'],
    41: ['Abri-o, e não tinha nada, página atrás de página.'],
    47: ['Papel limpo! Comecei de cabeça uma carta para a mãe: «Não se assuste.» Não passei daí.'],
    46: ['Roubei-o para as minhas perguntas. Quem matou Orchid? Quem tem o filho? E de quem são as outras duas vidas do sonho?'],
    45: ['Ao fim de meses, o amuleto aqueceu. «Havia sempre maneira de chegar a ti», tinha dito Orchid. Não disse quem vinha.'],
    44: ['...'],

    // Out
    49: ['A rapariga do espelho susteve a respiração. Por baixo do risco preto, a jóia continuou a respirar.'],
    50: ['Rose segurava-me o portão com uma mão, toda sorrisos. A outra ficou atrás das costas.'],
    48: ['...'],
  },
  pc: {
    0: '<em>[Não tarda estou em casa. A mãe vai achar-me magra.]</em>',
    1: '<em>[Limpo o meu nome e volto para casa.]</em>',
    2: '<em>[A Bright da loja morreu. Hei-de sair-me melhor do que ela.]</em>',
    3: '<em>[Mal me veja livre, pagam-mas. Todos.]</em>',
    4: '<em>[Não. Diziam logo que tinha sido eu. Dizem sempre.]</em>',
    5: '<em>[Fico com ele. Depois logo se vê.]</em>',
    6: '<em>[Há quem esteja a pedi-las. Isto vai comigo.]</em>',
    7: '<em>[Olhar mais uma vez para o espelho.]</em>',
    8: '<em>[Sair. Seja quem for, já sabe onde me encontrar.]</em>',
  },
} satisfies Translation<typeof c1_140>;

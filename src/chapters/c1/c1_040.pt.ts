/*
 * Carries the Portuguese text of the basement scene, from the stairs to the wall of light, for the
 * conversation that c1_040 defines. A number under npc or pc picks out the step whose words are
 * replaced; the two groups are numbered separately, so npc 3 is the wall of light and pc 3 is
 * snatching the sheet. Which lines a player meets depends on the links and flags in c1_040, and no
 * text here can change that. The only code is the compile-time check against the conversation's
 * type at the end.
 */
import type { Translation } from '../words';
import type { c1_040 } from './c1_040';

export default {
  npc: {
    // The basement
    0: ['Fui contando os degraus na descida, para o caso de ter de os subir depressa.'],
    1: ['...'],
    3: ['Para a frente só havia um caminho, e tapava-o uma parede de luz, a zumbir como coisa viva.'],
    4: ['Raízes, pós, bichos com patas a mais, tudo em frascos, e tudo com a mesma letra miúda.'],
    7: ['Pelo meio havia livros de alquimia. Nas margens, a mesma letra: não. Não. Não. Talvez.'],
    5: ['As panelas estavam todas areadas, e na maior cabia eu.'],

    // The sheet
    6: ['Ari nem olhou em volta. Foi direita a uma estante e pegou numa folha de papel.'],
    8: ['Só consegui ler «carne estragada». Ari virou logo a folha para o outro lado.'],
    9: ['Não. Tu também podes. Não me fazes sombra.'],
    10: ['Uma receita. É um antídoto para carne estragada. A Orchid deve vender uma dúzia de frascos por dia.'],
    11: ['E diz aqui que aquela parede de luz, ali ao fundo, não deixa passar ninguém sem um frasco cheio.'],
    15: ['Escusas de te dar ao trabalho. Melhor seria ficares longe desta casa.'],
    18: ['Pensa de mim o que quiseres. Não irás longe.'],
    13: ['Eu tinha isso na mão!'],
    14: ['Fica com a folha. Já a sei de cor. Aquela luz não quer papel, quer um frasco cheio.'],
    12: ['Tenta, então. Não irás longe.'],
    17: ['Depois deu-me a folha na mesma.'],
    16: ['Losna, carvão, mel do pântano. Com menos do que isso já a mãe tinha feito um jantar.'],

    // Ari brews
    20: ['Ari já andava pelas estantes, a tirar frascos sem ler um único rótulo.'],
    19: ['Ainda eu não tinha lume, e já ela rolhava o frasco. Lá dentro brilhava uma coisa castanha.'],
    24: ['Já quase ao pé da luz, voltou-se para mim mais uma vez.'],
    23: ['Saio. Por favor, não me obrigues a lutar contigo.'],
    21: ['Encolheu os ombros, como quem acaba de estrelar um ovo.'],
    22: ['Estou a fazer-te um favor. Se tudo correr bem, nunca saberás o que foi.'],
    26: ['Abriu a boca e tornou a fechá-la.'],
    27: ['Ergueu o frasco. A luz deixou-a passar e fechou-se atrás dela.'],
    25: ['...'],

    // Bright brews
    30: ['Fiquei eu e uma panela. O que eu sabia fazer numa panela era sopa.'],
    28: ['Ari tinha deixado a receita. Mesmo com ela era difícil, mas ao menos não a tinha rasgado.'],
    29: ['Orchid queria alguém que vendesse poções. Porque tinha eu de fazer uma?'],
    35: ['Ari só tinha uma tarde a perder. Lá em casa já se comia o resto da cevada.'],
    34: ['«Não devia ter-me iludido», disse à panela.'],
    33: ['A primeira poção queimou-se. A segunda entornei-a. A terceira era mesmo sopa.'],
    31: ['Ari já ia longe. Vi-me aos quarenta anos, na mesma viela, com o mesmo vestido.'],
    32: ['Ari já ia longe. Ao jantar, a mãe ia dizer outra vez que não tinha fome.'],
    36: ['A quarta ficou castanha e brilhou, mais ou menos como a dela, e eu meti a rolha com as duas mãos.'],
    38: ['A luz zumbia. Estendi o frasco à minha frente e fui direita a ela, e o zumbido parou.'],
  },
  pc: {
    0: '<em>[Correr para lá e ler também.]</em>',
    1: 'O que é que encontraste?',
    2: '...',

    3: '<em>[Arrancar-lhe a folha das mãos.]</em>',
    4: 'Lês-me isso?',
    5: 'Já sei: só as meninas ricas é que podem ler.',
    6: 'Emprestas-me a folha quando acabares?',
    7: 'Sei cozinhar. Não há-de ser difícil.',

    8: 'Obrigada, mas lá em casa estão à espera de que eu ganhe.',
    9: 'Já percebi porque vieste sozinha. Quem é que te atura?',
    10: '...',

    11: '<em>[Correr a buscar os meus ingredientes.]</em>',
    12: 'Não sais daqui com esse frasco!',
    13: 'Já? Eu só arranjei uma colher!',

    14: 'Com favores desses, ainda te resta alguma amiga?',
    15: 'Diz isso aos meus pais. Estão a passar fome.',
    16: '...',
  },
} satisfies Translation<typeof c1_040>;

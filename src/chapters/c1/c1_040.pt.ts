import type { Translation } from '../words';
import type { c1_040 } from './c1_040';

export default {
  npc: {
    // The basement
    0: ['Ari desceu à frente. Fui contando os degraus, para o caso de ter de os subir depressa.'],
    1: ['...'],
    3: ['Só havia um caminho, e estava cheio de luz. A luz zumbia. Não era música que eu conhecesse.'],
    4: ['Raízes, pós, bichos com patas a mais. Cada frasco dizia o que era. Nenhum dizia para quê.'],
    7: ['Pelo meio, livros de alquimia. O que percebi melhor servia de calço a uma estante.'],
    5: ['Panelas, bem areadas e vazias. Por um instante senti-me em casa.'],

    // The sheet
    6: ['Ari nem olhou em volta. Foi direita a uma estante e pegou numa folha de papel.'],
    8: ['A letra era de Orchid. Dizia o que havia a fazer, e Ari segurava a folha de modo que só Ari a lesse.'],
    9: ['Não tenho razões para a esconder. Tu não és uma ameaça.'],
    10: ['É a receita de um antídoto. A Orchid vende uma dúzia de frascos por dia.'],
    11: ['Quem leva um frasco destes passa por aquela luz. Quem não leva não passa.'],
    15: ['Escusas de te dar ao trabalho. Farias melhor em ficar longe desta casa.'],
    18: ['Não irás longe.'],
    13: ['Eu estava a ler isso!'],
    14: ['Não importa. Sei-a de cor.'],
    12: ['Tenta, se quiseres. Não irás longe.'],
    17: ['Depois deu-me a folha. Não parecia fazer-lhe falta.'],
    16: ['Losna, carvão, mel do pântano. E uma dedada azul. Essa era minha.'],

    // Ari brews
    20: ['Ari já andava pelas estantes. Tirava frascos sem ler o que eram.'],
    19: ['Tinha eu acabado de encontrar uma colher quando ela rolhou o frasco. Lá dentro brilhava uma coisa castanha.'],
    24: ['Já quase ao pé da luz, voltou-se para mim mais uma vez.'],
    23: ['Saio, sim. Por favor, não me obrigues a lutar contigo.'],
    21: ['Encolheu os ombros. Eu já tinha visto mais cerimónia para estrelar um ovo.'],
    22: ['Estou a fazer-te um favor. Se tudo correr bem, nunca saberás qual.'],
    26: ['Chegou-se à luz e mostrou-lhe o frasco.'],
    27: ['A luz arredou-se para a deixar passar e voltou a fechar-se.'],
    25: ['...'],

    // Bright brews
    30: ['Fiquei eu e uma panela. O que eu sabia fazer numa panela era sopa. Sem cebolas.'],
    28: ['Ari tinha deixado a receita. Mesmo com ela era difícil, mas ao menos não a tinha rasgado.'],
    29: ['Orchid queria alguém que vendesse poções. Porque tinha eu de fazer uma? E porque é que a outra sabia?'],
    35: ['Ela vinha ali gastar uma tarde. Lá em casa gastava-se o resto da cevada.'],
    34: ['<em>Quem me mandou a mim ter ilusões,</em> disse eu à panela. Nem assim ferveu.'],
    33: ['A primeira poção queimou-se. A segunda entornei-a. A terceira ficou castanha, e muito depois lá brilhou.'],
    31: ['Ari já ia longe. Vi-me aos quarenta anos, na mesma viela, com o mesmo vestido.'],
    32: ['Ari já ia longe. Ao jantar, a mãe ia dizer outra vez que não tinha fome.'],
    36: ['Por fim ficou parecida com a dela, mais ou menos. Pus-lhe a rolha antes que mudasse de ideias.'],
    38: ['Depois estendi o frasco à minha frente e fui direita à luz. O zumbido parou.'],
  },
  pc: {
    0: '<em>[Correr para lá e ler também.]</em>',
    1: 'O que é isso?',
    2: '...',

    3: '<em>[Arrancar-lhe a folha das mãos.]</em>',
    4: 'O que é que diz?',
    5: 'Já sei: só as meninas ricas é que podem ler.',
    6: 'Posso ver o que diz?',
    7: 'Está bem. Vamos lá à poção.',

    8: 'Obrigada, mas vou tentar a sorte.',
    9: 'Enfia a folha no capuz, porca emproada.',
    10: '...',

    11: '<em>[Correr a buscar os meus ingredientes.]</em>',
    12: 'Não sais daqui com esse frasco!',
    13: 'Já acabaste?',

    14: 'Vai morrer longe, ratazana.',
    15: 'Diz isso aos meus pais. Estão a passar fome.',
    16: '...',
  },
} satisfies Translation<typeof c1_040>;

/*
 * Supplies the Portuguese wording for the street conversation with Mark and Flora, and nothing but
 * the wording. Speakers, pictures, sounds, links and score changes stay in c1_020, so a number
 * here is the join between a sentence and its behaviour there. Control never runs down this list:
 * a line under npc leads to the next line or to a set of replies under pc, and a chosen reply
 * leads back to npc, all by the links in c1_020. Both imports are types only and vanish when
 * compiled, so loading the translation does not load the English conversation through them.
 */
import type { Translation } from '../words';
import type { c1_020 } from './c1_020';

export default {
  npc: {
    // The street
    0: ['...'],
    1: ['No bairro dos nobres varriam as ruas e davam lustro aos guardas. Um dos guardas era Mark.'],
    3: ['Também ele vinha dos bairros pobres, de uma das poucas casas com cortinas.'],
    2: ['Estávamos noivos havia mais de um ano. Dantes levava-me a casa, e pelo caminho mais comprido.'],
    4: ['Agora andava à espera de uma promoção. Olhou para os dois lados da rua antes de me sorrir.'],
    5: ['Bright! No bairro dos nobres! Deixaram-te entrar, ou finjo que não te vi?'],
    6: ['Eu apareço! Em casa da minha mãe, todos os meses. Na tua, quando me fica em caminho.'],
    7: ['Mas que elegância. Esse vestido é novo? Quase pareces uma nobre.'],
    8: ['Fiz alguma coisa? Bom, contas-me quando eu estiver de folga.'],
    9: ['Mas que bem que estás! Esse vestido é novo? Pareces quase uma nobre.'],
    10: ['Convidaram-te para uma festa? Em casa de quem? E quem é que lá vai estar?'],
    11: ['Convidava eu! Se eu fosse nobre, eras das primeiras da lista.'],
    14: ['Palavra de honra! Sentava-te ao lado de alguém importante.'],
    12: ['É esse o plano, amor. É mesmo esse o plano.'],
    13: ['Então aonde é que vais? Se não for segredo.'],
    15: ['Se eu ficasse com o lugar, Feline sabia-o ao jantar. Se não ficasse, sabia antes.'],

    // The notice, and Flora
    18: ['Se for por causa do lugar, não. Então ela ainda não arranjou ninguém?'],
    16: ['Ah, o lugar de ajudante. Ando há semanas a ler isso.'],
    17: ['O anúncio está pendurado à porta dela. Passo por ele duas vezes por dia.'],
    24: ['Andava mesmo para to dizer. Passou-me.'],
    23: ['Nisto apareceu Flora, a correr. Era arqueira da guarda e trazia às costas o velho arco do pai.'],
    22: ['Atirou-se ao pescoço de Mark no meio da rua.'],
    21: ['Era minha amiga antes de ser dele. Tinha sido eu a apresentá-los, toda orgulhosa dos dois.'],
    20: ['O abraço durou até ela me ver por cima do ombro dele.'],
    19: ['Bright. Olá. Eu... não te tinha visto.'],
    25: ['Bem. Estou... bem. Obrigada.'],
    27: ['...'],
    26: ['Tenho de... estão à minha espera. Tenho de ir.'],
    29: ['...'],
    28: ['Pronto, lá foi ela. Não se perde grande coisa. Já alguma vez viste cara tão triste?'],
    30: ['Ela não fez aquilo por mal. E não te ponhas histérica, há gente a olhar.'],
    31: ['Calma, calma! Ela até é feia. Pronto. Já estás melhor?'],
    32: ['Um guarda não se baixa, Bright! O que é que isso parecia?'],
    34: ['Só estou a ser sincero. Alguém tem de ser.'],

    // The plans
    33: ['Deixa lá a Flora! Imagina: Sir Mark, o primeiro cavaleiro da história de Feline! E tu, ajudante da Orchid!'],
    36: ['Um cavaleiro está seguro, Bright. Aqui, de patrulha, é que um homem arrisca o pescoço.'],
    37: ['Apontou-me o perigo. Do outro lado da rua alguém regava as rosas.'],
    35: ['Um cavaleiro quase nunca combate. Manda combater. Além disso, no Sul não há guerras.'],
    40: ['Guerra? Há anos que não há nenhuma! E quem nos invadir tem primeiro de passar pela cidade de Scarcewall.'],
    38: ['Um cavaleiro anda sempre bem guardado. É assim que funciona, confia em mim.'],
    41: ['A maior parte dos guardas ainda não reparou nisso. <strong>Eu</strong> já.'],
    42: ['Bom, há mais uns quantos que também já. Mas tu já os viste a cavalo?'],
    43: ['E a Orchid, ia para onde? Olha que ainda está viva.'],
    44: ['Nem te atrevas a pensar isso em casa dela! É bruxa. Dava por isso.'],
    45: ['Olha que ajudante já é um grande salto. Para ti, digo eu.'],
    47: ['Que par que nós fazíamos! As pessoas tinham de se chegar para o lado.'],
    46: ['Acordaste com os pés de fora? Ofereço-te um cavaleiro, e fazes-me essa cara!'],
    39: ['Boa sorte com a Orchid! Se fosse um concurso de beleza, o lugar já era teu.'],

    // The farewell
    48: ['Era um elogio! Disse o mesmo à mulher do capitão, e ela pediu-me para repetir.'],
    49: ['Tenho de ir! Os worgs voltaram às ovelhas, e o nosso Lorde Segundo vem contar os soldados. Somos só cem!'],
    51: ['Mark deixou de sorrir.'],
    52: ['Mandou-me circular e foi a correr ser um dos cem.'],
    50: ['...'],
  },
  pc: {
    0: '<em>[Tenho saudades do Mark de antes da farda.]</em>',
    1: '<em>[Há dias em que nem sei porque disse que sim.]</em>',
    2: '<em>[Disse que sim para sair de casa.]</em>',

    3: 'Lá em casa já ninguém te vê.',
    4: 'Mark! Era mesmo a ti que eu queria ver.',
    5: 'Ah. Olá, Mark.',
    6: 'Mark. Era só o que me faltava.',

    7: 'Não. Quem é que me convidava a mim?',
    8: 'Não. Só vim passear o vestido.',
    9: 'Não. Vou à Orchid, por causa do lugar.',

    10: 'Mentiroso.',
    11: 'Oh, Mark...',
    12: 'Um dia somos nós a mandar os convites.',

    13: 'À Orchid. Precisa de uma ajudante.',
    14: 'À Orchid. É preciso salvo-conduto?',

    15: 'Olá, Flora! Como estás?',
    16: 'E para mim, não há abraço?',
    17: 'Olá, puta. Esse já tem dona.',
    18: '<em>[Olhar para ela como se fosse vidro.]</em>',

    19: 'Pendurada ao teu pescoço, parecia bem contente.',
    20: 'A amiga é minha. Porque é que o abraço é teu?',
    21: 'Não sejas mau. Ela gosta de ti.',
    22: 'Ah, ah! Podia alugar-se para funerais.',
    23: '...',

    24: 'Eu tenho olhos, Mark. Não me tomes por parva.',
    25: 'Histérica? Eu ainda nem comecei.',
    26: 'Se tu o dizes.',

    27: 'Por acaso, estou. Ela é feia.',
    28: 'Ela não é feia.',
    29: 'Quando ela se atirar outra vez, baixa-te.',

    30: 'Cuidado. Há muito cavaleiro que perde a cabeça.',
    31: 'Ajudante? O que eu quero é o lugar dela.',
    32: 'Ai, quem me dera! E os pratos todos iguais!',
    33: 'O cavaleiro, imagino. Eu ao lado dele é que não.',

    34: 'Tens a certeza? Não te quero ver numa guerra.',
    35: '<strong>Por enquanto</strong> não há guerras.',
    36: 'E quem sangra são os outros?',
    37: 'Fama e nem um arranhão? Que esperteza!',

    38: 'Por enquanto.',
    39: 'Estava só a sonhar.',

    40: 'Obrigada, Mark. Bem preciso.',
    41: 'E como não é, perco?',
    42: '...',

    43: 'Boa sorte. Põe-te onde ele te veja.',
    44: 'E depois, levas-me a casa?',
    45: 'Corre, que o cu dele não se lambe sozinho.',
    46: 'Cem soldados? Temos mais gatos.',
  },
} satisfies Translation<typeof c1_020>;

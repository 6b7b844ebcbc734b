/*
 * Holds the Spanish texts of the kana chart, its pronunciation rules, the detail view of a single
 * kana and the short notes on particular signs. Most entries are fixed strings; the few functions
 * place a kana, word or reading into a label and choose no plural forms. The explanations mix
 * three kinds of text: Japanese script, its rōmaji, and Spanish around them. Only the Spanish is
 * language-specific wording, while the Japanese examples and their readings carry the lesson
 * itself and have to stay correct when a sentence is reworded.
 */
import type { kanaEn } from '../en/kana';
import type { MessagesLike } from '../message-tree';

/**
 * The keys under each meanings group are the Japanese example words themselves and the values
 * their Spanish glosses, so a changed key is a changed word, not a rewording. Several facts are
 * told twice, once in rules and once in notes: は read as wa, the pause of small っ, the sound of ん,
 * and ぢ and づ sounding like じ and ず. Change both places together. Macrons matter too, since obasan
 * and obāsan are the very pair that shows a long vowel.
 */
export const kanaEs: MessagesLike<typeof kanaEn> = {
  kanaChart: {
    title: 'Tabla de kana',
    subtitle: 'Kana con rōmaji, sonido y trazos',
    // The row value goes in as given, with no lookup or translation: か gives "Fila か".
    rowLabel: (row) => `Fila ${row}`,
    // An empty reading drops the brackets as well, so no "()" is left behind: か with ka gives
    // "Abrir か (ka)", and か with an empty reading gives "Abrir か".
    openKana: (kana, romaji) => (romaji ? `Abrir ${kana} (${romaji})` : `Abrir ${kana}`),
    // The word is set in Spanish angle quotes, which keeps the Japanese apart from the sentence
    // around it. The detail view's openWord quotes its word in the same way.
    playWord: (word) => `Escuchar «${word}»`,
    pause: 'Pausar',
    tabs: {
      hiragana: 'Hiragana',
      katakana: 'Katakana',
      rules: 'Reglas',
    },
    intro: {
      hiragana:
        'El hiragana escribe la gramática, las palabras nativas y el furigana. Apréndelo primero, fila a fila. Toca un kana para oírlo y ver sus trazos.',
      katakana:
        'El katakana escribe préstamos, nombres y énfasis, con los mismos sonidos que el hiragana. Toca un kana para oírlo y ver sus trazos.',
      rules:
        'Vocales largas, っ pequeña, ん, sonidos sonoros y las partículas は, へ, を: las reglas que convierten los kana en palabras reales.',
    },
    sections: {
      basic: 'Gojūon básico',
      basicDescription: '46 kana básicos: a lo ancho, por vocal (a i u e o); hacia abajo, por consonante.',
      voiced: 'Dakuten y handakuten',
      voicedDescription:
        'Dos marcas pequeñas cambian el sonido: ゛ lo hace sonoro (か ka → が ga), ゜ convierte la h en p (は ha → ぱ pa).',
      yoon: 'Yōon (sonidos combinados)',
      yoonDescription:
        'Un kana terminado en -i con una pequeña ゃ ゅ ょ forma una sola sílaba: き + ゃ = きゃ kya.',
      special: 'Tsu pequeña y marca de vocal larga',
      specialDescription:
        'っ/ッ duplica la consonante siguiente; ー alarga la vocal anterior en palabras en katakana.',
      extended: 'Katakana extendido',
      extendedDescription:
        'Combinaciones para sonidos de préstamos y nombres extranjeros, como ファ fa o ティ ti.',
    },
    rules: {
      longVowels: {
        title: 'Vocales largas (chōon)',
        body: 'Mantener una vocal dos tiempos cambia la palabra: おばさん obasan (tía) y おばあさん obāsan (abuela). En hiragana, la vocal larga se escribe con un kana de vocal (ああ, いい, うう, ええ/えい, おお/おう); en katakana, con ー.',
        meanings: {
          おかあさん: 'madre',
          とうきょう: 'Tokio',
          コーヒー: 'café',
        },
      },
      sokuon: {
        title: 'Tsu pequeña (sokuon)',
        body: 'Una っ (ッ) pequeña es una pausa de un tiempo que duplica la consonante siguiente: きて kite (ven) y きって kitte (sello). En rōmaji se escribe doblando la consonante.',
        meanings: {
          きって: 'sello postal',
          がっこう: 'escuela',
          ベッド: 'cama',
        },
      },
      hatsuon: {
        title: 'La n silábica (hatsuon)',
        body: "ん ocupa un tiempo entero. Su sonido depende de la consonante siguiente: m ante m, b y p (さんぽ sampo), ng ante k y g (げんき) y n en los demás casos. Ante vocal o y, el rōmaji escribe n' (きんえん kin'en).",
        meanings: {
          しんぶん: 'periódico',
          さんぽ: 'paseo',
          パン: 'pan',
        },
      },
      voiced: {
        title: 'Sonidos sonoros (dakuten, handakuten)',
        body: '゛ hace sonoras k, s, t y h: か→が, さ→ざ, た→だ, は→ば. ゜ solo va en la fila de la h y da p: は→ぱ. ぢ y づ suenan como じ y ず y aparecen sobre todo en palabras compuestas (はなぢ, つづく).',
        meanings: {
          かぎ: 'llave',
          でんわ: 'teléfono',
          えんぴつ: 'lápiz',
        },
      },
      yoon: {
        title: 'Sonidos combinados (yōon)',
        body: 'Un kana terminado en -i con una pequeña ゃ, ゅ o ょ se lee en un solo tiempo: き+ゃ = きゃ kya. Escribe el kana pequeño a la mitad de tamaño, más o menos; びよういん (salón de belleza) y びょういん (hospital) solo se distinguen por él.',
        meanings: {
          びょういん: 'hospital',
          しゃしん: 'fotografía',
          ジュース: 'jugo / zumo',
        },
      },
      particles: {
        title: 'Partículas は, へ y を',
        body: 'Tres partículas conservan su escritura histórica: は se lee wa, へ se lee e y を se lee o. Dentro de las demás palabras mantienen su sonido normal (はな hana, へや heya).',
        meanings: {
          わたしは: 'en cuanto a mí',
          がっこうへ: 'hacia la escuela',
          みずを: 'agua (objeto)',
        },
      },
      devoicing: {
        title: 'Vocales ensordecidas',
        body: 'Entre consonantes sordas o después de ellas, la i y la u a menudo se susurran: です suena como «des»; した, como «shta». Los kana no cambian; fíjate en ello al escuchar el audio.',
        meanings: {
          です: 'ser (formal)',
          すき: 'que gusta',
          した: 'hizo; debajo',
        },
      },
    },
    detail: {
      notFoundTitle: 'Este kana no está en la tabla',
      notFoundDetail: 'Vuelve a la tabla de kana y elige uno allí.',
      hiragana: 'Hiragana',
      katakana: 'Katakana',
      // A single kana stands here without quotes, unlike the whole words in playWord and openWord:
      // あ gives "Escuchar あ".
      listen: (kana) => `Escuchar ${kana}`,
      counterpartHiragana: 'Hiragana',
      counterpartKatakana: 'Katakana',
      // No screen shows this.
      strokesTitle: 'Orden de trazos',
      practice: 'Practicar trazos',
      factsTitle: 'Sobre este kana',
      romaji: 'Rōmaji',
      script: 'Escritura',
      group: 'Categoría',
      row: 'Fila',
      madeFrom: 'Formado por',
      examplesTitle: 'Palabras de ejemplo',
      examplesDescription:
        'Palabras comunes que empiezan con este kana o lo contienen, primero las del JLPT.',
      examplesLoading: 'Cargando palabras de ejemplo',
      examplesFailed: 'No se pudieron cargar las palabras de ejemplo. Toca para reintentar',
      examplesEmpty: 'Ninguna palabra común del diccionario se escribe con este kana.',
      // This opens an example word, so it quotes the word. The chart's openKana opens a single
      // kana and may add its reading.
      openWord: (word) => `Abrir «${word}»`,
      similarTitle: 'No lo confundas con',
      similarDescription: 'Formas fáciles de confundir. Compara los trazos.',
      kanjiLookalike: 'kanji',
      rowTitle: 'Misma fila',
      // There is no wording for a missing neighbour, so this needs a real kana: from き in the
      // order か, き, く it is called with か and gives "Anterior: か".
      previous: (kana) => `Anterior: ${kana}`,
      // Takes the neighbour that follows, not the kana on display. In the same order か, き, く,
      // standing on き, it is given く and reads "Siguiente: く".
      next: (kana) => `Siguiente: ${kana}`,
      notesTitle: 'Bueno saberlo',
      rulesLink: 'Reglas de pronunciación',
      groups: {
        basic: 'Básico (seion)',
        dakuten: 'Sonoro (dakuon)',
        handakuten: 'Sonido p (handakuon)',
        yoon: 'Combinado (yōon)',
        extended: 'Katakana extendido',
        special: 'Signo especial',
      },
    },
    notes: {
      ha: 'Como partícula de tema, は se lee wa: わたしは watashi wa.',
      he: 'Como partícula de dirección, へ se lee e: がっこうへ gakkō e.',
      wo: 'を se lee o y hoy se usa casi solo como partícula de objeto: みずをのむ.',
      jiZu: 'ぢ y づ suenan igual que じ y ず. Aparecen sobre todo en palabras compuestas, cuando ち o つ se vuelve sonora (はな + ち → はなぢ).',
      n: 'ん ocupa un tiempo propio; suena como m ante m, b y p, y como ng ante k y g.',
      shi: 'El rōmaji Hepburn escribe este sonido shi, no si.',
      chi: 'El rōmaji Hepburn escribe este sonido chi, no ti.',
      tsu: 'Pronuncia ts como en «tsunami», seguido de u. En rōmaji: tsu.',
      fu: 'Una f suave hecha con los dos labios, entre la f y la j suave. En rōmaji: fu.',
      r: 'La r japonesa es un toque ligero de la lengua, similar a la r suave española en «caro».',
      sokuon:
        'Escrita en pequeño, es una pausa de un tiempo que duplica la consonante siguiente: きって kitte.',
      choon:
        'La barra alarga la vocal anterior, sobre todo en palabras en katakana: コーヒー kōhī. En texto vertical se escribe en vertical.',
      yoon: 'Escribe el segundo kana en pequeño y lee los dos en un solo tiempo.',
      extended: 'Se usa para sonidos tomados de otras lenguas; escribe el segundo kana en pequeño.',
    },
  },
};

/*
 * Holds the French texts of the kana chart, its pronunciation rules and the page of a single kana.
 * Fixed wording is stored as strings, and wording that names a kana, a row or a word is a function
 * that returns the finished sentence. Nothing here keeps state or looks anything up: the caller
 * picks the key and passes in the Japanese. The explanations mix French with kana and rōmaji
 * examples, so a change to one of them has to keep the three in step.
 */
import type { kanaEn } from '../en/kana';
import type { MessagesLike } from '../message-tree';

/**
 * Under each rule, meanings is keyed by the Japanese example word itself, so パン leads to 'pain'.
 * Those keys are lookup values and not text to translate: respelling one, or switching it between
 * hiragana and katakana, would break the link to its word. The groupings also differ in grain.
 * sections has one voiced entry for both marks, while detail.groups splits it into dakuten and
 * handakuten. In notes, one key can serve two kana, as jiZu does for ぢ and づ.
 */
export const kanaFr: MessagesLike<typeof kanaEn> = {
  kanaChart: {
    title: 'Tableau des kana',
    subtitle: 'Rōmaji, sons et ordre des traits',
    // The row goes in exactly as given, so the caller decides how it is written: 'ka' gives 'Ligne
    // ka'.
    rowLabel: (row) => `Ligne ${row}`,
    // The rōmaji is optional. With か and 'ka' the label reads 'Ouvrir か (ka)'; when the rōmaji is
    // empty or undefined, the shorter form is used, since the longer one would leave empty
    // brackets or the word 'undefined' in the label.
    openKana: (kana, romaji) => (romaji ? `Ouvrir ${kana} (${romaji})` : `Ouvrir ${kana}`),
    // The guillemets set a whole word off from the French around it, as in 'Écouter « さんぽ »'.
    // openWord further down quotes its word the same way, whereas labels for a single kana leave
    // it bare.
    playWord: (word) => `Écouter « ${word} »`,
    pause: 'Pause',
    tabs: {
      hiragana: 'Hiragana',
      katakana: 'Katakana',
      rules: 'Règles',
    },
    intro: {
      hiragana:
        "Les hiragana notent la grammaire, les mots d'origine japonaise et les furigana. Commencez par eux, une ligne à la fois. Touchez un kana pour l'entendre et voir ses traits.",
      katakana:
        "Les katakana notent les mots étrangers, les noms et l'insistance, avec les mêmes sons que les hiragana. Touchez un kana pour l'entendre et voir ses traits.",
      rules:
        'Voyelles longues, petit っ, ん, sons voisés et particules は, へ, を : les règles qui font des kana de vrais mots.',
    },
    sections: {
      basic: 'Gojūon de base',
      basicDescription: '46 kana de base, à lire en ligne (a i u e o) et en colonne, consonne par consonne.',
      voiced: 'Dakuten et handakuten',
      voicedDescription:
        'Deux petits signes changent le son : ゛ le rend voisé (か ka → が ga), ゜ change h en p (は ha → ぱ pa).',
      yoon: 'Yōon (sons combinés)',
      yoonDescription:
        "Un kana en -i suivi d'un petit ゃ ゅ ょ forme une seule syllabe : き + ゃ = きゃ kya.",
      special: 'Petit tsu et marque de voyelle longue',
      specialDescription:
        'っ/ッ double la consonne suivante ; ー allonge la voyelle qui précède dans les mots en katakana.',
      extended: 'Katakana étendus',
      extendedDescription:
        'Des combinaisons pour les sons des mots étrangers et des noms, comme ファ fa ou ティ ti.',
    },
    rules: {
      longVowels: {
        title: 'Voyelles longues (chōon)',
        body: "Une voyelle tenue deux temps change le mot : おばさん obasan (tante) et おばあさん obāsan (grand-mère). En hiragana, la longueur s'écrit avec un kana voyelle (ああ, いい, うう, ええ/えい, おお/おう) ; en katakana, avec ー.",
        meanings: {
          おかあさん: 'mère',
          とうきょう: 'Tokyo',
          コーヒー: 'café',
        },
      },
      sokuon: {
        title: 'Petit tsu (sokuon)',
        body: "Un petit っ (ッ) est une pause d'un temps qui double la consonne suivante : きて kite (viens) et きって kitte (timbre). En rōmaji, on double la consonne.",
        meanings: {
          きって: 'timbre-poste',
          がっこう: 'école',
          ベッド: 'lit',
        },
      },
      hatsuon: {
        title: 'Le n morique (hatsuon)',
        body: "ん vaut un temps entier. Son son suit la consonne d'après : m devant m, b et p (さんぽ sampo), ng devant k et g (げんき), et n ailleurs. Devant une voyelle ou un y, le rōmaji écrit n' (きんえん kin'en).",
        meanings: {
          しんぶん: 'journal',
          さんぽ: 'promenade',
          パン: 'pain',
        },
      },
      voiced: {
        title: 'Sons voisés (dakuten, handakuten)',
        body: '゛ rend voisés k, s, t et h : か→が, さ→ざ, た→だ, は→ば. ゜ ne va que sur la ligne h et donne p : は→ぱ. ぢ et づ se prononcent comme じ et ず et apparaissent surtout dans les mots composés (はなぢ, つづく).',
        meanings: {
          かぎ: 'clé',
          でんわ: 'téléphone',
          えんぴつ: 'crayon',
        },
      },
      yoon: {
        title: 'Sons combinés (yōon)',
        body: "Un kana en -i suivi d'un petit ゃ, ゅ ou ょ se lit en un temps : き+ゃ = きゃ kya. Écrivez le petit kana à peu près deux fois plus petit ; びよういん (salon de beauté) et びょういん (hôpital) ne diffèrent que par lui.",
        meanings: {
          びょういん: 'hôpital',
          しゃしん: 'photo',
          ジュース: 'jus',
        },
      },
      particles: {
        title: 'Particules は, へ et を',
        body: 'Trois particules gardent une orthographe ancienne : は se lit wa, へ se lit e et を se lit o. Dans les mots ordinaires, は et へ gardent leur son normal (はな hana, へや heya).',
        meanings: {
          わたしは: 'quant à moi',
          がっこうへ: "vers l'école",
          みずを: "de l'eau (COD)",
        },
      },
      devoicing: {
        title: 'Voyelles assourdies',
        body: "Entre des consonnes sourdes ou après elles, i et u sont souvent chuchotés : です sonne comme « des », した comme « shta ». Les kana ne changent pas ; repérez-le à l'écoute.",
        meanings: {
          です: 'être (poli)',
          すき: 'aimé',
          した: 'a fait ; dessous',
        },
      },
    },
    detail: {
      notFoundTitle: "Ce kana n'est pas dans le tableau",
      notFoundDetail: 'Revenez au tableau des kana pour en choisir un.',
      hiragana: 'Hiragana',
      katakana: 'Katakana',
      // Takes a single kana and adds no quotes, so か gives 'Écouter か'. Example words have their
      // own label in playWord.
      listen: (kana) => `Écouter ${kana}`,
      counterpartHiragana: 'Hiragana',
      counterpartKatakana: 'Katakana',
      // No screen shows this.
      strokesTitle: 'Ordre des traits',
      practice: 'Tracer soi-même',
      factsTitle: 'À propos de ce kana',
      romaji: 'Rōmaji',
      script: 'Système',
      group: 'Catégorie',
      row: 'Ligne',
      madeFrom: 'Composé de',
      examplesTitle: 'Exemples de mots',
      examplesDescription:
        "Des mots courants qui commencent par ce kana ou le contiennent, ceux du JLPT d'abord.",
      examplesLoading: 'Chargement des exemples',
      examplesFailed: 'Impossible de charger les exemples. Touchez pour réessayer',
      examplesEmpty: "Aucun mot courant du dictionnaire ne s'écrit avec ce kana.",
      // Meant for an example word and not for the kana of the page: がっこう gives 'Ouvrir « がっこう »'.
      // The word is quoted because it may run to several characters.
      openWord: (word) => `Ouvrir « ${word} »`,
      similarTitle: 'À ne pas confondre avec',
      similarDescription: 'Des formes faciles à confondre. Comparez les traits.',
      kanjiLookalike: 'kanji',
      rowTitle: 'Même ligne',
      // Needs a real neighbour. There is no branch for the start of the chart, so an empty string
      // would leave 'Précédent : ' with nothing after the colon. The colon also spares the
      // sentence an article or agreement before the Japanese.
      previous: (kana) => `Précédent : ${kana}`,
      // Mirrors previous and has the same precondition: at the end of the chart the caller has to
      // leave the label out, because no wording for a missing kana exists here.
      next: (kana) => `Suivant : ${kana}`,
      notesTitle: 'Bon à savoir',
      rulesLink: 'Règles de prononciation',
      groups: {
        basic: 'Base (seion)',
        dakuten: 'Voisé (dakuon)',
        handakuten: 'Son p (handakuon)',
        yoon: 'Combiné (yōon)',
        extended: 'Katakana étendu',
        special: 'Signe spécial',
      },
    },
    notes: {
      ha: 'Comme particule du thème, は se lit wa : わたしは watashi wa.',
      he: 'Comme particule de direction, へ se lit e : がっこうへ gakkō e.',
      wo: "を se lit o et ne sert presque plus qu'à marquer l'objet : みずをのむ.",
      jiZu: 'ぢ et づ se prononcent comme じ et ず. On les trouve surtout dans les mots composés, quand ち ou つ devient voisé (はな + ち → はなぢ).',
      n: 'ん vaut un temps à lui seul ; il sonne comme m devant m, b et p, et comme ng devant k et g.',
      shi: "Le rōmaji Hepburn écrit ce son shi ; ce n'est pas si.",
      chi: "Le rōmaji Hepburn écrit ce son chi ; ce n'est pas ti.",
      tsu: 'Prononcez ts comme dans « tsunami », suivi de u. En rōmaji : tsu.',
      fu: 'Un f doux, formé avec les deux lèvres, entre f et h. En rōmaji : fu.',
      r: 'Le r japonais est un léger battement de la langue, entre r, l et d.',
      sokuon: "Écrit en petit, c'est une pause d'un temps qui double la consonne suivante : きって kitte.",
      choon:
        "Le trait d'allongement prolonge la voyelle qui précède, surtout dans les mots en katakana : コーヒー kōhī. Dans un texte vertical, il s'écrit à la verticale.",
      yoon: 'Écrivez le second kana en petit et lisez les deux en un seul temps.',
      extended: "Sert aux sons empruntés à d'autres langues ; écrivez le second kana en petit.",
    },
  },
};

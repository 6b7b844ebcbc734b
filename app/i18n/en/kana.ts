/**
 * Holds the texts of the kana chart: its three tabs, the sections of the chart, the pronunciation
 * rules, the page of a single kana, and notes on particular sounds. The same word can be a key in
 * several groups; yoon, for one, appears under sections, rules, detail.groups and notes, each with
 * its own wording, so a change to one leaves the others as they were. Under rules, the keys of
 * meanings are the Japanese example words themselves: a translation changes the values and keeps
 * the keys.
 */
export const kanaEn = {
  kanaChart: {
    title: 'Kana chart',
    subtitle: 'Hiragana and katakana with romaji, sounds and stroke order',
    // The name of the row is used as it comes, so rowLabel('ka') gives “ka row”. A capital letter
    // would have to come from the caller.
    rowLabel: (row: string) => `${row} row`,
    // An empty romaji drops the brackets as well, so no bare “()” is left behind: openKana('か',
    // 'ka') gives “Open か (ka)”, while openKana('ー', '') gives “Open ー”.
    openKana: (kana: string, romaji: string) => (romaji ? `Open ${kana} (${romaji})` : `Open ${kana}`),
    // The curly quotes are part of the text and set the Japanese word off from the English around
    // it: playWord('きって') gives “Play “きって””. The caller passes the word without quotes of its
    // own, or they would appear twice.
    playWord: (word: string) => `Play “${word}”`,
    pause: 'Pause',
    tabs: {
      hiragana: 'Hiragana',
      katakana: 'Katakana',
      rules: 'Rules',
    },
    intro: {
      hiragana:
        'Hiragana writes grammar, native words and furigana. Learn it first, one row at a time. Tap a kana to hear it and see its strokes.',
      katakana:
        'Katakana writes loanwords, names and emphasis, with the same sounds as hiragana. Tap a kana to hear it and see its strokes.',
      rules:
        'Long vowels, small っ, ん, voiced sounds and the particles は, へ, を: the rules that turn kana into real words.',
    },
    sections: {
      basic: 'Basic gojūon',
      basicDescription: '46 basic kana, read across a row (a i u e o) and down by consonant.',
      voiced: 'Dakuten & handakuten',
      voicedDescription:
        'Two small marks change a sound: ゛ voices it (か ka → が ga), ゜ turns h into p (は ha → ぱ pa).',
      yoon: 'Yōon (combined sounds)',
      yoonDescription: 'An i-column kana plus a small ゃ ゅ ょ makes one syllable: き + ゃ = きゃ kya.',
      special: 'Small tsu and the long-vowel mark',
      specialDescription:
        'っ/ッ doubles the next consonant; ー stretches the vowel before it in katakana words.',
      extended: 'Extended katakana',
      extendedDescription: 'Combinations used for sounds in loanwords and names, such as ファ fa or ティ ti.',
    },
    rules: {
      longVowels: {
        title: 'Long vowels (chōon)',
        body: 'A vowel held for two beats changes the word: おばさん obasan (aunt) vs おばあさん obāsan (grandmother). In hiragana the length is written with a vowel kana (ああ, いい, うう, ええ/えい, おお/おう); in katakana with ー.',
        meanings: {
          おかあさん: 'mother',
          とうきょう: 'Tokyo',
          コーヒー: 'coffee',
        },
      },
      sokuon: {
        title: 'Small tsu (sokuon)',
        body: 'A small っ (ッ) is a one-beat pause that doubles the next consonant: きて kite (come) vs きって kitte (stamp). Romaji writes it by doubling the consonant.',
        meanings: {
          きって: 'postage stamp',
          がっこう: 'school',
          ベッド: 'bed',
        },
      },
      hatsuon: {
        title: 'The moraic n (hatsuon)',
        body: "ん is a full beat of its own. Its sound follows the next consonant: m before m, b and p (さんぽ sampo), ng before k and g (げんき), and n elsewhere. Before a vowel or y, romaji writes n' (きんえん kin'en).",
        meanings: {
          しんぶん: 'newspaper',
          さんぽ: 'walk, stroll',
          パン: 'bread',
        },
      },
      voiced: {
        title: 'Voiced sounds (dakuten, handakuten)',
        body: '゛ voices k, s, t and h: か→が, さ→ざ, た→だ, は→ば. ゜ only goes on the h-row and gives p: は→ぱ. ぢ and づ sound like じ and ず and appear mainly in compounds (はなぢ, つづく).',
        meanings: {
          かぎ: 'key',
          でんわ: 'telephone',
          えんぴつ: 'pencil',
        },
      },
      yoon: {
        title: 'Combined sounds (yōon)',
        body: 'An i-column kana plus a small ゃ, ゅ or ょ is read as one beat: き+ゃ = きゃ kya. Write the small kana at about half size; びよういん (beauty salon) and びょういん (hospital) differ only by it.',
        meanings: {
          びょういん: 'hospital',
          しゃしん: 'photograph',
          ジュース: 'juice',
        },
      },
      particles: {
        title: 'Particles は, へ and を',
        body: 'Three particles keep historical spellings: は is read wa, へ is read e, and を is read o. Inside ordinary words they keep their normal sounds (はな hana, へや heya).',
        meanings: {
          わたしは: 'as for me',
          がっこうへ: 'to school',
          みずを: 'water (object)',
        },
      },
      devoicing: {
        title: 'Devoiced vowels',
        body: 'Between or after voiceless consonants, i and u are often whispered: です sounds like des, した like shta. The kana do not change; listen for it in audio.',
        meanings: {
          です: 'to be (polite)',
          すき: 'liked',
          した: 'did; below',
        },
      },
    },
    detail: {
      notFoundTitle: "This kana isn't in the chart",
      notFoundDetail: 'Go back to the kana chart and pick one there.',
      hiragana: 'Hiragana',
      katakana: 'Katakana',
      // A single kana goes without quotes, unlike the words in playWord and openWord: listen('か')
      // gives “Listen to か”. The groups further down split what the chart's sections join:
      // sections has one voiced entry for both marks, while groups has dakuten and handakuten
      // apart. The keys of one can't be used to look up the other.
      listen: (kana: string) => `Listen to ${kana}`,
      counterpartHiragana: 'Hiragana',
      counterpartKatakana: 'Katakana',
      // No screen shows this.
      strokesTitle: 'Stroke order',
      practice: 'Trace it yourself',
      factsTitle: 'About this kana',
      romaji: 'Romaji',
      script: 'Script',
      group: 'Type',
      row: 'Row',
      madeFrom: 'Made from',
      examplesTitle: 'Example words',
      examplesDescription: 'Common words that start with or contain this kana, JLPT words first.',
      examplesLoading: 'Loading example words',
      examplesFailed: "Example words couldn't load. Tap to retry",
      examplesEmpty: 'No common word in the dictionary is spelled with this kana.',
      // Quotes the word in the same way as playWord, so the two labels read alike when a word can
      // be both opened and played.
      openWord: (word: string) => `Open “${word}”`,
      similarTitle: "Don't confuse with",
      similarDescription: 'Shapes that are easy to mix up. Compare the strokes.',
      kanjiLookalike: 'kanji',
      rowTitle: 'Same row',
      // Names the neighbouring kana and not just the direction, so the label makes sense when it
      // is heard without the picture: previous('あ') gives “Previous: あ”. There is no form for a
      // missing neighbour, so the caller has to leave the link out at either end of the row of
      // kana.
      previous: (kana: string) => `Previous: ${kana}`,
      // Kept as a text of its own, not built from a shared pattern, so that a language can word
      // the two directions differently. The notes below are keyed by short names, not by kana,
      // because one note can serve several: jiZu speaks of both ぢ and づ. Their key is therefore
      // not something that can be read off the kana itself.
      next: (kana: string) => `Next: ${kana}`,
      notesTitle: 'Good to know',
      rulesLink: 'Pronunciation rules',
      groups: {
        basic: 'Basic (seion)',
        dakuten: 'Voiced (dakuon)',
        handakuten: 'P-sound (handakuon)',
        yoon: 'Combined (yōon)',
        extended: 'Extended katakana',
        special: 'Special mark',
      },
    },
    notes: {
      ha: 'As the topic particle, は is read wa: わたしは watashi wa.',
      he: 'As the direction particle, へ is read e: がっこうへ gakkō e.',
      wo: 'を is read o and today is used almost only as the object particle: みずをのむ.',
      jiZu: 'ぢ and づ sound the same as じ and ず. They appear mostly in compounds, when ち or つ is voiced (はな + ち → はなぢ).',
      n: 'ん is a beat of its own; it sounds like m before m, b and p, and like ng before k and g.',
      shi: 'Hepburn romaji writes this sound shi; it is not si.',
      chi: 'Hepburn romaji writes this sound chi; it is not ti.',
      tsu: 'Say ts as in cats, followed by u. Romaji writes tsu.',
      fu: 'A soft f made with both lips, between f and h. Romaji writes fu.',
      r: 'The Japanese r is a light tap of the tongue, between English r, l and d.',
      sokuon: 'Written small, it is a one-beat pause that doubles the next consonant: きって kitte.',
      choon:
        'The long-vowel mark lengthens the vowel before it, mostly in katakana words: コーヒー kōhī. In vertical text it is written vertically.',
      yoon: 'Write the second kana small and read the pair as one beat.',
      extended: 'Used for sounds borrowed from other languages; write the second kana small.',
    },
  },
};

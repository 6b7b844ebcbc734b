/*
 * Holds the Korean wording of the kana chart: its tabs and sections, the reading rules, the page
 * of a single kana and short notes on particular sounds. Most entries are fixed strings, and the
 * functions put a kana, word or row name into a phrase. Japanese examples stay in kana inside the
 * Korean sentences, with Korean glosses or romaji where a reader needs them. The object has one
 * top-level key, so index.ts can spread it into the pack.
 */
import type { kanaEn } from '../en/kana';
import type { MessagesLike } from '../message-tree';

/**
 * Under rules, the keys of each meanings object are the Japanese example words themselves, and
 * only the glosses are Korean. Translating or respelling such a key, for instance writing きって in
 * katakana, would part it from the English tree that the type follows. The keys under notes and
 * detail.groups are identifiers in the same way and must stay as they are.
 */
export const kanaKo: MessagesLike<typeof kanaEn> = {
  kanaChart: {
    title: '가나 표',
    subtitle: '히라가나와 가타카나의 로마자, 발음, 획순',
    // The suffix 행 is attached without a space, so a label such as か becomes か행, the same form the
    // voiced rule's body uses for は행.
    rowLabel: (row) => `${row}행`,
    // Romaji may be an empty string, as for the small っ, which has no reading alone. The truth
    // test then drops the parentheses: っ with '' gives "っ 열기", while か with ka gives "か (ka) 열기".
    // Without that branch the label would contain an empty pair of brackets.
    openKana: (kana, romaji) => (romaji ? `${kana} (${romaji}) 열기` : `${kana} 열기`),
    // The quoted word is followed directly by a noun. No Korean particle stands after it, so the
    // phrase needn't change with the word's final sound.
    playWord: (word) => `“${word}” 발음 듣기`,
    pause: '일시 정지',
    tabs: {
      hiragana: '히라가나',
      katakana: '가타카나',
      rules: '발음 규칙',
    },
    intro: {
      hiragana:
        '히라가나는 문법 요소와 일본 고유어, 후리가나를 적는 글자예요. 한 행씩 먼저 익혀 보세요. 가나를 탭하면 발음을 듣고 획순을 볼 수 있어요.',
      katakana:
        '가타카나는 외래어와 이름, 강조하는 말을 적는 글자로, 소리는 히라가나와 같아요. 가나를 탭하면 발음을 듣고 획순을 볼 수 있어요.',
      rules: '장음, 작은 っ, ん, 탁음, 조사 は·へ·を까지, 가나를 실제 단어로 읽게 해 주는 규칙이에요.',
    },
    sections: {
      basic: '기본 오십음도',
      basicDescription: '기본 가나 46자예요. 가로로는 모음(あ·い·う·え·お), 세로로는 자음 순서로 읽어요.',
      voiced: '탁음과 반탁음',
      voicedDescription:
        '작은 부호 두 가지가 소리를 바꿔요. 탁점(゛)은 탁음으로(か ka → が ga), 반탁점(゜)은 h를 p로(は ha → ぱ pa) 바꿔요.',
      yoon: '요음 (합쳐진 소리)',
      yoonDescription: 'i단 가나에 작은 ゃ·ゅ·ょ를 붙이면 한 음절이 돼요: き + ゃ = きゃ kya.',
      special: '촉음(작은 っ)과 장음 부호',
      specialDescription:
        'っ/ッ는 뒤에 오는 자음을 겹쳐 읽게 하고, ー는 가타카나 단어에서 앞의 모음을 길게 늘여요.',
      extended: '확장 가타카나',
      extendedDescription: '외래어와 외국 이름의 소리를 적는 조합이에요. 예: ファ fa, ティ ti.',
    },
    rules: {
      longVowels: {
        title: '장음 (길게 읽는 모음)',
        body: '모음을 두 박자로 길게 읽으면 다른 단어가 돼요: おばさん obasan(아주머니), おばあさん obāsan(할머니). 히라가나는 모음 가나를 덧붙여 적고(ああ, いい, うう, ええ/えい, おお/おう), 가타카나는 ー를 써요.',
        meanings: {
          おかあさん: '어머니',
          とうきょう: '도쿄',
          コーヒー: '커피',
        },
      },
      sokuon: {
        title: '촉음 (작은 っ)',
        body: '작은 っ(ッ)는 한 박자 멈췄다가 뒤에 오는 자음을 겹쳐 읽으라는 표시예요: きて kite(이리 와), きって kitte(우표). 로마자로는 자음을 두 번 적어요.',
        meanings: {
          きって: '우표',
          がっこう: '학교',
          ベッド: '침대',
        },
      },
      hatsuon: {
        title: '발음 ん (받침 소리)',
        body: "ん은 혼자서 한 박자를 차지해요. 소리는 뒤에 오는 자음을 따라가요: m·b·p 앞에서는 m(さんぽ sampo), k·g 앞에서는 ng(げんき), 그 밖에는 n으로 읽어요. 모음이나 y 앞에서는 로마자로 n'처럼 적어요(きんえん kin'en).",
        meanings: {
          しんぶん: '신문',
          さんぽ: '산책',
          パン: '빵',
        },
      },
      voiced: {
        title: '탁음과 반탁음',
        body: '탁점(゛)은 k·s·t·h 소리를 탁음으로 바꿔요: か→が, さ→ざ, た→だ, は→ば. 반탁점(゜)은 は행에만 붙어 p 소리가 돼요: は→ぱ. ぢ와 づ는 じ, ず와 소리가 같고 주로 합성어에 나와요(はなぢ, つづく).',
        meanings: {
          かぎ: '열쇠',
          でんわ: '전화',
          えんぴつ: '연필',
        },
      },
      yoon: {
        title: '요음 (합쳐진 소리)',
        body: 'i단 가나에 작은 ゃ·ゅ·ょ를 붙이면 한 박자로 읽어요: き+ゃ = きゃ kya. 작은 가나는 절반 크기로 적어요. びよういん(미용실)과 びょういん(병원)은 이 크기만 달라요.',
        meanings: {
          びょういん: '병원',
          しゃしん: '사진',
          ジュース: '주스',
        },
      },
      particles: {
        title: '조사 は, へ, を',
        body: '세 조사는 옛 표기를 그대로 써요: は는 wa, へ는 e, を는 o로 읽어요. 일반 단어 안에서는 원래 소리로 읽어요(はな hana, へや heya).',
        meanings: {
          わたしは: '나는',
          がっこうへ: '학교로',
          みずを: '물을',
        },
      },
      devoicing: {
        title: '모음 무성화',
        body: '무성 자음 사이나 뒤에 오는 i와 u는 속삭이듯 약하게 읽을 때가 많아요: です는 des, した는 shta처럼 들려요. 가나 표기는 그대로이니 오디오로 확인해 보세요.',
        meanings: {
          です: '~입니다',
          すき: '좋아함',
          した: '했다; 아래',
        },
      },
    },
    detail: {
      notFoundTitle: '가나 표에 없는 글자예요',
      notFoundDetail: '가나 표로 돌아가서 골라 보세요.',
      hiragana: '히라가나',
      katakana: '가타카나',
      // Names the kana in the label, so that listening buttons for different kana can be told
      // apart by their text alone.
      listen: (kana) => `${kana} 발음 듣기`,
      counterpartHiragana: '히라가나',
      counterpartKatakana: '가타카나',
      // No screen shows this.
      strokesTitle: '획순',
      practice: '직접 따라 쓰기',
      factsTitle: '이 가나에 대해',
      romaji: '로마자',
      script: '문자',
      group: '분류',
      row: '행',
      madeFrom: '조합',
      examplesTitle: '예시 단어',
      examplesDescription:
        '이 가나로 시작하거나 이 가나가 들어간 자주 쓰는 단어예요. JLPT 단어부터 보여줘요.',
      examplesLoading: '예시 단어를 불러오는 중',
      examplesFailed: '예시 단어를 불러오지 못했어요. 탭해서 다시 시도하세요',
      examplesEmpty: '사전에 이 가나를 쓰는 흔한 단어가 없어요.',
      // The same quoted form as in playWord, with opening as the action, so a word that offers
      // both has two distinct labels.
      openWord: (word) => `“${word}” 열기`,
      similarTitle: '헷갈리기 쉬운 글자',
      similarDescription: '모양이 비슷해 헷갈리기 쉬워요. 획을 비교해 보세요.',
      kanjiLookalike: '한자',
      rowTitle: '같은 행',
      // The direction comes first and the kana after a colon, so い gives "이전: い". The colon also
      // spares the phrase a particle.
      previous: (kana) => `이전: ${kana}`,
      // Counterpart of previous; keep the two in the same form, since they describe the two
      // directions of one movement.
      next: (kana) => `다음: ${kana}`,
      notesTitle: '알아 두세요',
      rulesLink: '발음 규칙 보기',
      groups: {
        basic: '청음 (기본)',
        dakuten: '탁음',
        handakuten: '반탁음',
        yoon: '요음',
        extended: '확장 가타카나',
        special: '특수 기호',
      },
    },
    notes: {
      ha: '주제를 나타내는 조사로 쓰일 때 は는 wa로 읽어요: わたしは watashi wa.',
      he: '방향을 나타내는 조사로 쓰일 때 へ는 e로 읽어요: がっこうへ gakkō e.',
      wo: 'を는 o로 읽고, 지금은 거의 목적격 조사로만 써요: みずをのむ.',
      jiZu: 'ぢ와 づ는 じ, ず와 소리가 같아요. 합성어에서 ち나 つ가 탁음으로 바뀔 때 주로 나와요(はな + ち → はなぢ).',
      n: 'ん은 혼자서 한 박자예요. m·b·p 앞에서는 m처럼, k·g 앞에서는 ng처럼 들려요.',
      shi: '헵번식 로마자로는 si가 아니라 shi로 적어요.',
      chi: '헵번식 로마자로는 ti가 아니라 chi로 적어요.',
      tsu: '영어 cats의 ts 뒤에 u를 붙이듯 발음해요. 로마자로는 tsu라고 적어요.',
      fu: '두 입술을 가볍게 모아 f와 h의 중간처럼 부드럽게 내는 소리예요. 로마자로는 fu라고 적어요.',
      r: '일본어 r은 혀끝을 가볍게 한 번 튕기는 소리로, 영어의 r·l·d 사이에 있어요.',
      sokuon: '작게 적고, 한 박자 멈췄다가 뒤에 오는 자음을 겹쳐 읽어요: きって kitte.',
      choon:
        '장음 부호는 앞의 모음을 길게 늘이고, 주로 가타카나 단어에 써요: コーヒー kōhī. 세로쓰기에서는 세로로 적어요.',
      yoon: '두 번째 가나를 작게 적고, 둘을 한 박자로 읽어요.',
      extended: '다른 언어에서 들어온 소리를 적을 때 써요. 두 번째 가나는 작게 적어요.',
    },
  },
};

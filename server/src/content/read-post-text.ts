/*
 * Turns the Markdown of a post into the document tree that is stored, along with its questions,
 * reading time and search text. The top-level tokens of `marked` go one by one through `toBlocks`,
 * which calls itself for nested blocks and hands text to `toInline`. Whatever has no place in a
 * post throws a `PostError`, which knows no line; the loop in `readPostText` counts lines and
 * turns it into a `ContentError`.
 */
import {
  type BlogDoc,
  fromStoredJapaneseTokens,
  getBlogTranslationDerivedFields,
  groupJapaneseWords,
  normalizeBlogDocument,
  type StoredJapaneseToken,
} from '@wendle/common';
import { lexer, type MarkedToken, type Token, type Tokens } from 'marked';
import { ContentError } from './content-error';
import { readFields } from './outline';
import type { PostText } from './post';
import type { TokenBook } from './token-book';

/**
 * Reads a post's text in one language: a line each for title and description, then Markdown. What Markdown lacks has
 * a form of its own: the links `word:` and `article:`, and fenced blocks named example, video and youtube. Below the
 * heading `# Questions`, each heading is a question and the paragraph after it the answer.
 */
export async function readPostText(source: string, tokens: TokenBook): Promise<PostText> {
  const lines = source.split(/\r?\n/);
  // The first blank line ends the head. It stays with the Markdown below, so counting starts at
  // its own line number, `headEnd + 1`.
  const headEnd = lines.indexOf('');
  const head = lines.slice(0, headEnd).map((text, index) => ({ text, line: index + 1 }));
  const fields = readFields(head, ['title', 'description']);
  const [title, description] = [fields.title.text, fields.description.text];

  const blocks: unknown[] = [];
  const questions: PostText['questions'] = [];
  // Any heading of depth 1 turns this on and nothing turns it off, so from there on tokens go to
  // the questions and no longer to the body.
  let areQuestions = false;
  let line = headEnd + 1;
  for (const token of lexer(lines.slice(headEnd).join('\n')) as MarkedToken[]) {
    try {
      if (token.type === 'heading' && token.depth === 1) areQuestions = true;
      else if (!areQuestions) blocks.push(...(await toBlocks(token, tokens)));
      else if (token.type === 'heading') questions.push({ question: token.text, answer: '' });
      else if (token.type === 'paragraph') questions.push({ ...lastQuestion(questions), answer: token.text });
    } catch (error) {
      // The line is the one where the top-level token starts, even if the trouble sits deep inside
      // it, as in the fifth item of a list. Other errors pass through as they are.
      throw error instanceof PostError ? new ContentError(line, error.message) : error;
    }
    // Moves on only after the token is handled, so that an error above still names its start. A
    // token whose raw text holds two line breaks moves the count by two.
    line += token.raw.split('\n').length - 1;
  }
  const body: BlogDoc = normalizeBlogDocument({ type: 'doc', content: blocks });
  const { readingTimeMinutes, searchText } = getBlogTranslationDerivedFields(body, {
    title,
    description,
    questions,
  });
  return { title, description, body, questions, readingTimeMinutes, searchText };
}

class PostError extends Error {}

/**
 * Takes the last question off the list; the caller spreads it into a new one with its answer and
 * pushes that, so the number of questions stays the same.
 */
function lastQuestion(questions: PostText['questions']): PostText['questions'][number] {
  const question = questions.pop();
  if (!question) throw new PostError('an answer stands below its question, a heading');
  return question;
}

/**
 * Returns a list, not a single block, so that blank space can add nothing to the document.
 */
async function toBlocks(token: MarkedToken, tokens: TokenBook): Promise<unknown[]> {
  switch (token.type) {
    case 'space':
      return [];
    case 'heading':
      return [{ type: 'heading', attrs: { level: token.depth }, content: toInline(token.tokens) }];
    case 'paragraph':
    case 'text': {
      const [first, second] = token.tokens ?? [];
      // Only an image alone in its paragraph becomes a figure. One with text beside it goes on to
      // `toInline`, which refuses images.
      if (first?.type === 'image' && !second) {
        const { href, text, title } = first as Tokens.Image;
        return [{ type: 'figure', attrs: { src: href, alt: text, caption: title } }];
      }
      return [{ type: 'paragraph', content: toInline(token.tokens) }];
    }
    case 'list': {
      const items = token.items.map(async (item: Tokens.ListItem) => ({
        type: 'listItem',
        content: await toBlockList(item.tokens, tokens),
      }));
      const type = token.ordered ? 'orderedList' : 'bulletList';
      // The items are read side by side, and `Promise.all` still returns them in the order of the
      // list.
      return [{ type, attrs: { start: token.start }, content: await Promise.all(items) }];
    }
    case 'blockquote':
      return [{ type: 'blockquote', content: await toBlockList(token.tokens, tokens) }];
    case 'table': {
      // The text of a cell is wrapped in a paragraph, in header and body rows alike; the two
      // differ only in the type of their cells.
      const row = (type: string, cells: Tokens.TableCell[]) => ({
        type: 'tableRow',
        content: cells.map((cell) => ({
          type,
          content: [{ type: 'paragraph', content: toInline(cell.tokens) }],
        })),
      });
      const rows = token.rows.map((cells: Tokens.TableCell[]) => row('tableCell', cells));
      return [{ type: 'table', content: [row('tableHeader', token.header), ...rows] }];
    }
    case 'hr':
      return [{ type: 'horizontalRule' }];
    case 'code':
      return [await toEmbed(token, tokens)];
    default:
      throw new PostError(`a post can't hold ${token.type}`);
  }
}

async function toBlockList(children: Token[] | undefined, tokens: TokenBook): Promise<unknown[]> {
  const blocks = await Promise.all((children ?? []).map((child) => toBlocks(child as MarkedToken, tokens)));
  return blocks.flat();
}

/** An example is a Japanese line, with asterisks around what it shows, and its translation. */
async function toEmbed({ lang, text }: Tokens.Code, tokens: TokenBook) {
  const lines = text.split('\n');
  if (lang === 'example') {
    const [sentence = '', translation = ''] = lines;
    // The asterisks have to go before the sentence is read, while the terms are taken from the
    // sentence that still has them: `*{食|た}べる*` gives the term 食べる.
    const { text: plain, tokens: found } = await tokens.read({ text: sentence.replaceAll('*', ''), line: 0 });
    const highlightTerms = [...sentence.matchAll(/\*([^*]+)\*/g)].map(([, term = '']) =>
      term.replace(READING_MARK, '$1'),
    );
    // A term that isn't found in the plain text fails here too, since its start is then -1 and no
    // word begins there.
    const cut = highlightTerms.find((term) => !isWholeWords(term, plain, found));
    if (cut) throw new PostError(`"${cut}" is no whole word of its example, and would not be highlighted`);
    return { type: 'exampleSentence', attrs: { text: plain, tokens: found, translation, highlightTerms } };
  }
  if (lang === 'video' || lang === 'youtube') {
    // Cuts at the first colon only, so a value may hold colons itself: `a: b:c` gives "a" the
    // value "b:c".
    const attrs = Object.fromEntries(lines.map((line) => line.split(/:\s*(.*)/s, 2)));
    return { type: lang, attrs: { ...attrs, durationMs: Number(attrs.durationMs) } };
  }
  throw new PostError(`"${lang}" is no block of a post: write example, video or youtube`);
}

/** A verb and its endings are one word. */
function isWholeWords(term: string, text: string, tokens: readonly StoredJapaneseToken[]): boolean {
  // The term has to begin where a word begins and end where a word ends, but may span several. In
  // 本を食べました, with 食べました as one word from 2 to 7, 食べ would end at 4 and is refused. Only the first
  // place where the term occurs is looked at.
  const words = groupJapaneseWords(fromStoredJapaneseTokens(tokens));
  const start = text.indexOf(term);
  return words.some((word) => word.start === start) && words.some((word) => word.end === start + term.length);
}

/**
 * Matches a word with its reading, as in `{漢字|かんじ}`, and captures the part before the bar.
 */
const READING_MARK = /\{([^|]+)\|[^}]+\}/g;

/**
 * Flattens nested marks: each level passes its children a longer copy of `marks`, so italic text
 * within bold carries both, and the text beside it isn't touched.
 */
function toInline(children: Token[] | undefined, marks: unknown[] = []): unknown[] {
  return (children ?? []).flatMap((child) => {
    const token = child as MarkedToken;
    switch (token.type) {
      case 'text':
      case 'escape':
        // A line break within a paragraph is only white space here, so each run of it becomes one
        // space. Code below keeps its spacing.
        return [{ type: 'text', text: token.text.replace(/\s+/g, ' '), marks }];
      case 'codespan':
        return [{ type: 'text', text: token.text, marks: [...marks, { type: 'code' }] }];
      case 'br':
        return [{ type: 'hardBreak' }];
      case 'strong':
        return toInline(token.tokens, [...marks, { type: 'bold' }]);
      case 'em':
        return toInline(token.tokens, [...marks, { type: 'italic' }]);
      case 'del':
        return toInline(token.tokens, [...marks, { type: 'strike' }]);
      case 'link':
        return toInline(token.tokens, [...marks, toLink(token.href, token.text)]);
      default:
        throw new PostError(`a line of text can't hold ${token.type}`);
    }
  });
}

function toLink(href: string, text: string) {
  // Cuts at the first colon. `word:` with nothing behind it links the term that the link's own
  // text gives, and a scheme other than the two below keeps its whole address.
  const [scheme, target = ''] = href.split(/:(.*)/s, 2);
  if (scheme === 'word')
    return { type: 'vocabularyLink', attrs: { term: decodeURIComponent(target) || text } };
  if (scheme === 'article') return { type: 'articleLink', attrs: { slug: target } };
  return { type: 'link', attrs: { href } };
}

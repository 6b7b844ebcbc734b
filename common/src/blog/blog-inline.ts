/*
 * Sorts, compares and nests the marks of inline runs, and reads the runs' plain text. A mark is
 * known by its key, its type with its attribute values, and BLOG_MARK_ORDER settles sorting and
 * ties. For nesting, the mark that reaches furthest from a run is wrapped around its span, and the
 * span is nested again without it. The input is left unchanged.
 */
import type { BlogInlineNode, BlogMark } from './blog-document';

/** Outermost first; it also breaks ties between marks that reach equally far. */
export const BLOG_MARK_ORDER = [
  'link',
  'articleLink',
  'bold',
  'italic',
  'strike',
  'vocabularyLink',
  'code',
] as const satisfies readonly BlogMark['type'][];

/** The nested form of a run, for drawing: a link around its bold words, not the other way round. */
export type BlogInlineTree =
  | { type: 'mark'; mark: BlogMark; children: BlogInlineTree[] }
  | { type: 'text'; text: string; code: boolean }
  | { type: 'hardBreak' };

export function sortBlogMarks(marks: readonly BlogMark[]): BlogMark[] {
  return [...marks].sort((a, b) => rankOf(a) - rankOf(b));
}

/**
 * Compares place by place, so both lists must already be in the same order, as sortBlogMarks
 * leaves them.
 */
export function sameBlogMarks(a: readonly BlogMark[] = [], b: readonly BlogMark[] = []): boolean {
  return a.length === b.length && a.every((mark, index) => keyOf(mark) === keyOf(b[index]));
}

export function getBlogInlineText(nodes: readonly BlogInlineNode[] = []): string {
  // A break counts as a blank, or the words on either side would run together.
  return nodes.map((node) => (node.type === 'text' ? node.text : ' ')).join('');
}

/** The mark that reaches furthest encloses the others; code stays a property of its text. */
export function nestBlogInline(nodes: readonly BlogInlineNode[]): BlogInlineTree[] {
  const trees: BlogInlineTree[] = [];
  for (let start = 0; start < nodes.length; ) {
    const node = nodes[start];
    if (!node) break;
    const span = node.type === 'text' ? furthestSpan(nodes, start, node.marks ?? []) : null;
    if (span) {
      // Taking the mark off before nesting the span again is what ends the recursion; otherwise
      // the same mark would be found each time.
      const children = nodes.slice(start, span.end).map((inner) => withoutMark(inner, keyOf(span.mark)));
      trees.push({ type: 'mark', mark: span.mark, children: nestBlogInline(children) });
      start = span.end;
    } else {
      trees.push(
        node.type === 'text' ? { type: 'text', text: node.text, code: isCode(node) } : { type: 'hardBreak' },
      );
      start++;
    }
  }
  return trees;
}

const rankOf = ({ type }: BlogMark): number => (BLOG_MARK_ORDER as readonly string[]).indexOf(type);

function keyOf(mark: BlogMark | undefined): string {
  if (!mark) return '';
  return 'attrs' in mark ? `${mark.type}:${Object.values(mark.attrs).join('\0')}` : mark.type;
}

function furthestSpan(nodes: readonly BlogInlineNode[], start: number, marks: readonly BlogMark[]) {
  const spans = marks
    .filter((mark) => mark.type !== 'code')
    .map((mark) => {
      const key = keyOf(mark);
      // Finds the first later run without the mark. A hard break carries no marks, so it ends
      // every span.
      const after = nodes.findIndex((node, index) => index > start && !hasMark(node, key));
      return { mark, end: after === -1 ? nodes.length : after };
    });
  // Undefined when the run has no marks or only code, and the caller then adds a leaf.
  return spans.sort((a, b) => b.end - a.end || rankOf(a.mark) - rankOf(b.mark))[0];
}

const marksOf = (node: BlogInlineNode): BlogMark[] => (node.type === 'text' ? (node.marks ?? []) : []);

const hasMark = (node: BlogInlineNode, key: string) => marksOf(node).some((mark) => keyOf(mark) === key);

const isCode = (node: BlogInlineNode) => marksOf(node).some((mark) => mark.type === 'code');

function withoutMark(node: BlogInlineNode, key: string): BlogInlineNode {
  return node.type === 'text'
    ? { ...node, marks: marksOf(node).filter((mark) => keyOf(mark) !== key) }
    : node;
}

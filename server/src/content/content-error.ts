/** Something wrong in a content file, told to whoever wrote it. */
export class ContentError extends Error {
  override name = 'ContentError';

  constructor(
    readonly line: number,
    problem: string,
  ) {
    super(problem);
  }
}

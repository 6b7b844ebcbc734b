/**
 * Reduces thrown values to plain parts for a report and builds Error objects from given texts.
 * failureParts reads fields by their type and not by class, so an ordinary object with a message
 * works too, and it sends the message through scrubDiagnosticMessage.
 */
export interface FailureParts {
  name: string;
  message: string;
  code?: string;
  status?: number;
  stack?: string;
}

/** A text without the addresses, paths and e-mail addresses that it may hold. */
export function scrubDiagnosticMessage(text: string): string {
  // URLs go first, since the path rule would break them up and leave the scheme behind. Cutting
  // comes last, because half an address might no longer fit its pattern.
  return text
    .replace(/[a-z][a-z0-9+.-]*:\/\/[^\s"')]+/gi, '<url>')
    .replace(/(?:\/[A-Za-z0-9_.@%+-]+){2,}/g, '<path>')
    .replace(/[A-Za-z0-9_.+-]+@[A-Za-z0-9_-]+\.[A-Za-z0-9_.-]+/g, '<email>')
    .slice(0, 240);
}

/** A thrown value in parts that may be reported. */
export function failureParts(failure: unknown): FailureParts {
  if (typeof failure !== 'object' || failure === null)
    return { name: 'NonErrorThrown', message: scrubDiagnosticMessage(String(failure)) };
  const { name, message, code, status, stack }: Partial<Record<keyof FailureParts, unknown>> = failure;
  return {
    name: typeof name === 'string' && name !== '' ? name : 'Error',
    message: typeof message === 'string' ? scrubDiagnosticMessage(message) : '',
    ...(typeof code === 'string' || typeof code === 'number' ? { code: String(code) } : {}),
    ...(typeof status === 'number' ? { status } : {}),
    ...(typeof stack === 'string' ? { stack } : {}),
  };
}

export function diagnosticError(name: string, message: string, stack?: string): Error {
  const error = new Error(message.slice(0, 400));
  error.name = name;
  // Without a given stack the error keeps the one captured here.
  if (stack !== undefined) error.stack = stack;
  return error;
}

export interface RpcErrorInfo {
  code: string;
  message: string;
}

/** What a failed call tells of itself; empty texts for what it doesn't. */
export function rpcErrorInfo(error: unknown): RpcErrorInfo {
  const { code, message }: { code?: unknown; message?: unknown } =
    typeof error === 'object' && error !== null ? error : {};
  return {
    code: typeof code === 'string' ? code : '',
    message: typeof message === 'string' ? message : '',
  };
}

/** The server has answered that there is no such thing, or none any more. */
export const isGone = (error: unknown): boolean => rpcErrorInfo(error).code === 'NOT_FOUND';

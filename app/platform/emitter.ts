/** A set of listeners; `add` gives the way to leave. */
export function createEmitter<Value = void>() {
  const listeners = new Set<(value: Value) => void>();
  return {
    add(listener: (value: Value) => void): () => void {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    emit(value: Value): void {
      for (const listener of [...listeners]) listener(value);
    },
  };
}

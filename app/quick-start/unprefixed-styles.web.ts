type Styles = Readonly<Record<string, unknown>>;

/** In place of the browser toolkit's prefixes for old browsers: one property still has two names. */
export default ({ userSelect, ...styles }: Styles): Styles =>
  userSelect === undefined ? styles : { ...styles, userSelect, WebkitUserSelect: userSelect };

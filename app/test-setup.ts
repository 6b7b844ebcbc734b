// The styling layer looks for this class, which the tests' document lacks: it keeps rules in plain arrays.
Object.assign(globalThis, { CSSRuleList: Array });

import { Fragment } from 'react';

/** In place of the router's own, which keeps the page's head for screens that write into it. None does. */
export const Head = { Provider: Fragment };

/** Room between the form and the sides of the screen; strips of cards reach across it. */
export const FORM_MARGIN = 20;

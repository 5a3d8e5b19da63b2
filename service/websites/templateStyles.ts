import type { WebsiteTemplate } from '@/domain/websites/websiteTemplateSettings';

/** How high a row of works is, in a wide window and on a phone. */
export const ROW_HEIGHTS = { compact: [230, 130], standard: [360, 215], jumbo: [640, 460] } as const;

/** Rows that fill the width, every work whole and in its order. */
const SHARED = `
main { display: flex; flex-wrap: wrap; gap: var(--gap) }
main::after { content: ''; flex: 1000000 1 0 }
figure { flex: calc(var(--ratio) * 100) 1 calc(var(--ratio) * var(--row)); aspect-ratio: var(--ratio); max-height: calc(var(--row) * 1.7); overflow: hidden; background: #8883 }
.add { flex: 70 1 calc(0.7 * var(--row)); aspect-ratio: 0.7; border: 2px dashed currentColor; background: none; opacity: 0.7; cursor: pointer }
.add b { display: block; font-size: 42px; font-weight: 300; line-height: 1 }
#about { display: flex; gap: 40px; align-items: center }
.portrait { flex: 0 0 32%; max-width: 340px; aspect-ratio: 4 / 5; overflow: hidden }
.brand { opacity: 0.7 }
@media (max-width: 700px) { #about { flex-direction: column; align-items: flex-start; gap: 24px } .portrait { flex: none; width: 60% } }`;

const minimalist = `${SHARED}
body { padding: 0 5vw; font-weight: 300 }
header { display: flex; flex-wrap: wrap; align-items: baseline; gap: 6px 18px; padding: 52px 0 56px }
.name { font-size: 19px; font-weight: 500; letter-spacing: 0.01em }
.trade { flex: 1; font-size: 15px; opacity: 0.5 }
nav { display: flex; gap: 26px; font-size: 15px }
main { --gap: 30px }
section { margin-top: 130px; max-width: 880px }
h2 { font-size: 15px; font-weight: 500; margin-bottom: 10px }
footer { padding: 120px 0 40px; font-size: 13px; opacity: 0.6 }
@media (max-width: 700px) {
  body { padding: 0 16px } header { padding: 28px 0 30px } .trade { flex: 0 0 100% } nav { margin-top: 12px; gap: 20px }
  main { --gap: 12px } section { margin-top: 70px } }`;

const bold = `${SHARED}
header { padding: 26px 26px 30px; font-weight: 700 }
.name { display: block; font-size: min(12.4vw, calc(145vw / var(--letters))); font-weight: 900; line-height: 0.82; letter-spacing: -0.055em; text-transform: uppercase; overflow-wrap: anywhere }
.trade { float: left; margin-top: 30px; font-size: 19px }
nav { display: flex; justify-content: flex-end; gap: 30px; padding-top: 30px; font-size: 19px }
.book { border-bottom: 4px solid }
main { --gap: 8px; padding: 0 8px }
section { margin: 110px 26px 0 } h2 { font-size: 7vw; font-weight: 900; line-height: 0.9; letter-spacing: -0.05em; text-transform: uppercase; margin-bottom: 24px }
section p { max-width: 800px; font-size: 22px; font-weight: 500; line-height: 1.35 }
footer { padding: 110px 26px 30px; font-weight: 700 }
@media (max-width: 700px) {
  header { padding: 18px 14px 20px } .name { font-size: min(17.5vw, calc(122vw / var(--letters))) } .trade { float: none; margin-top: 18px; font-size: 15px }
  nav { justify-content: flex-start; gap: 20px; padding-top: 10px; font-size: 15px } .book { border-width: 3px }
  main { --gap: 5px; padding: 0 5px } section { margin: 64px 14px 0 } h2 { font-size: 13vw } section p { font-size: 17px } footer { padding: 64px 14px 24px } }`;

const elegant = `${SHARED}
body { font-family: 'Playfair Display', Georgia, 'Noto Serif', 'DejaVu Serif', serif }
header { padding: 66px 24px 34px; text-align: center }
.name { font-size: 62px; line-height: 1.1; letter-spacing: -0.01em }
.trade { margin-top: 10px; font-style: italic; font-size: 18px; opacity: 0.65 }
nav { display: flex; justify-content: center; gap: 44px; margin: 36px 7vw 0; padding: 15px 0; border: solid #8886; border-width: 1px 0; font-size: 16px }
main { --gap: 22px; padding: 22px 7vw 0 }
figure { border-radius: 2px }
section { margin: 120px auto 0; padding: 0 7vw; max-width: 1060px } #contact { text-align: center }
h2 { font-size: 36px; font-weight: 400; font-style: italic; margin-bottom: 12px }
footer { margin-top: 110px; padding: 26px; text-align: center; font-size: 14px; opacity: 0.65 }
@media (max-width: 700px) {
  header { padding: 34px 16px 16px } .name { font-size: 37px } .trade { font-size: 15px } nav { gap: 26px; margin: 20px 0 0; padding: 11px 0; font-size: 14px }
  main { --gap: 10px; padding: 8px 16px 0 } section { margin-top: 64px; padding: 0 20px } h2 { font-size: 28px } }`;

const legacy = `${SHARED}
header { display: flex; align-items: center; gap: 20px; padding: 18px 30px; border-bottom: 1px solid #ddd; font-size: 14px }
.name { font-size: 20px; font-weight: 600 } .trade { flex: 1; color: #888 } nav { display: flex; gap: 18px }
main { --gap: 4px; padding: 4px } section { margin: 50px 30px 0; max-width: 760px } h2 { font-size: 18px } footer { padding: 50px 30px 20px; color: #888; font-size: 13px }
@media (max-width: 700px) { header { flex-direction: column; gap: 6px; padding: 16px } section { margin: 40px 16px 0 } }`;

export const templateStyles: Readonly<Record<WebsiteTemplate, string>> = {
  minimalist,
  bold,
  elegant,
  legacy,
};

import { readUserAgent } from './readUserAgent';

const CHROME = 'AppleWebKit/537.36 (KHTML, like Gecko) Chrome/126.0.0.0';

test.each([
  {
    text: `Mozilla/5.0 (Windows NT 10.0; Win64; x64) ${CHROME} Safari/537.36 Edg/126.0.2592.81`,
    browser: 'Edge 126.0.2592.81',
    os: 'Windows 10.0',
  },
  {
    text: `Mozilla/5.0 (Linux; Android 14; SM-S918B) ${CHROME} Mobile Safari/537.36`,
    browser: 'Chrome 126.0.0.0',
    os: 'Android 14',
  },
  {
    text: 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_5_1 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/17.5 Mobile/15E148 Safari/604.1',
    browser: 'Safari 17.5',
    os: 'iOS 17.5.1',
  },
  { text: 'Pelgra/380 okhttp/4.12', browser: null, os: null },
])('$browser on $os', ({ text, browser, os }) => {
  const found = readUserAgent(text);
  const tell = (software: typeof found.os) => software && `${software.name} ${software.version}`;
  expect([tell(found.browser), tell(found.os)]).toEqual([browser, os]);
});

import {
  formatAgencyName,
  getCleanName,
  getFullNameWithRole,
  getInitials,
  getLastName,
  getShortCityName,
  getShortName,
} from './profileNames';

test.each([
  { name: 'Vela Magazine', specialty: 'Publication', gives: 'Vela' },
  { name: 'Vela Magazine', gives: 'Vela Magazine' },
  { name: 'Arco Model Management', specialty: 'Agency', gives: 'Arco' },
  { name: 'Arco ModelManagement ', accountType: 'agency', gives: 'Arco' },
  { name: 'Arco Models Agency', specialty: 'Agency', gives: 'Arco Models' }, // one trade word only
  { name: ' Models', specialty: 'Agency', gives: 'Models' }, // nothing else is left
  { name: 'Ana Prado @ana', gives: 'Ana Prado' },
  { name: '@studio, Lisbon', gives: '@studio' },
  { name: '@studio', gives: '@studio' },
  { name: 'Ana ana_photo Prado', gives: 'Ana  Prado' },
  { name: 'Ana_ _Prado', gives: 'Ana_ _Prado' },
])('$name ($specialty$accountType) is shown as "$gives"', ({ name, specialty, accountType, gives }) => {
  expect(getCleanName(name, specialty, accountType)).toBe(gives);
});

test.each([
  ['Jane Mary Doe', 'JD', 'Jane MD', 'Mary Doe'],
  ['(Jane) doe', 'JD', '(Jane) d', 'doe'],
  ['Jane (Doe)', 'JD', 'Jane D', '(Doe)'],
  ['jane', 'J', 'jane', null],
  [' jane', 'J', 'jane', null],
  ['  ', '', '', null],
])(
  '"%s" has the initials "%s", the short name "%s" and the last name "%s"',
  (name, initials, short, last) => {
    expect(getInitials(name)).toBe(initials);
    expect(getShortName(name)).toBe(short);
    expect(getLastName(name)).toBe(last);
  },
);

test('staff write in the name of the service', () => {
  expect(getFullNameWithRole({ fullName: 'Ana Prado', securityLevel: 35 })).toBe('Ana from Pelgra');
  expect(getFullNameWithRole({ fullName: 'Ana Prado @ana', securityLevel: 30 })).toBe('Ana Prado');
});

test('agencies are joined in the order of their names, cities stand without their country', () => {
  expect(formatAgencyName([{ fullName: 'Vela Models' }, { fullName: 'Arco MGMT' }])).toBe('Arco | Vela');
  expect(formatAgencyName([])).toBeNull();
  expect(['Paris, France', 'Austin, TX, USA', 'Paris,'].map(getShortCityName)).toEqual([
    'Paris',
    'Austin',
    'Paris,',
  ]);
});

export const EXAMPLE_TEXTS = ['purple eyeshadow', 'sculpted hair', 'red hair, green eyes'];

const createExample = (slug: string, uuid: string) => ({
  slug,
  image: { uuid, width: 800, height: 1200, extension: 'jpg' },
});

/** Works that show how much a search by a photo finds. */
export const EXAMPLE_WORKS = [
  createExample('ekmmoricgku3', '0cf243d8-5793-4750-ab78-e587132ca91b'),
  createExample('81kfgdmz3c31', '33bdc35a-150f-4f12-937a-44a390d3c036'),
  createExample('6umo4vmmpta0', '28cbd573-b297-4239-bb3e-6cb0d94e6c33'),
  createExample('um8a2bywjnu6', '5212702d-668f-44fc-9c2d-aae786d9ca3e'),
];

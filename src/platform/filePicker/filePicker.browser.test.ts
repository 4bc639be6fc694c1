import { pickPhoto } from '.';

it('picks a photo whose type the browser does not know, so that its type can be refused', async () => {
  URL.createObjectURL = () => 'blob:1';
  const picked = pickPhoto();
  const input = document.querySelector<HTMLInputElement>('input[type=file]')!;
  expect(input.accept).toMatch(/image\/\*$/);
  Object.defineProperty(input, 'files', { value: [new File(['photo'], 'IMG_1.HEIC')] });
  input.dispatchEvent(new Event('change'));
  await expect(picked).resolves.toMatchObject({ name: 'IMG_1.HEIC', type: undefined, size: 5 });
});

import { appendFile } from '.';

const { default: NativeFormData } = jest.requireActual<{
  default: new () => FormData & { getParts: () => { headers: Record<string, string> }[] };
}>('react-native/Libraries/Network/FormData');

it("sends a file's name as browsers do", () => {
  const formData = new NativeFormData();
  appendFile(formData, 'files', { name: 'Año 2026 "B".pdf', uri: 'file:///a', type: 'application/pdf' });
  expect(formData.getParts()[0].headers['content-disposition']).toBe(
    'form-data; name="files"; filename="Año 2026 %22B%22.pdf"',
  );
});

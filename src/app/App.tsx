export function App() {
  return <main className="p-8 text-2xl font-extrabold">بیتویل</main>;
}

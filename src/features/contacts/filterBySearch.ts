const filterOnName = (search: string) => {
  const wanted = search.toLowerCase();
  return ({ name }: { name: string }) => name.toLowerCase().includes(wanted);
};

export const filterBySearch = <Item extends { name: string }>(items: Item[], search?: string) =>
  search ? items.filter(filterOnName(search)) : items;

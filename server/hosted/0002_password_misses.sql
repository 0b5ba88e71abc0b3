-- Wrong passwords in a row, an account. A hosted project slows guessing by itself.
create table local_server.misses (
  user_id uuid primary key references auth.users (id) on delete cascade,
  count integer not null,
  at timestamptz not null default now()
);
